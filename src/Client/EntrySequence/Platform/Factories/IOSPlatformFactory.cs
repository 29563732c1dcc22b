/*
 * Chooses the services for iOS, which has its own classes for permissions, resolution and audio
 * routing.
 */
using Client.EntrySequence.Platform.AudioRouter;
using Client.EntrySequence.Platform.CommandLineArgProcessor;
using Client.EntrySequence.Platform.LowMemoryWarner;
using Client.EntrySequence.Platform.ProductNameAssigner;
using Client.EntrySequence.Platform.ResolutionSetter;
using Client.Permissions;

namespace Client.EntrySequence.Platform.Factories;

/// <summary>Creates the services of the iOS version.</summary>
public sealed class IOSPlatformFactory : IPlatformFactory
{
    public ILowMemoryWarner GetMemoryWarner() => new LowMemoryWarner.LowMemoryWarner();

    /// <summary>
    /// While no Authorisation is set, these permissions report that the microphone is not allowed,
    /// and a request returns a transient that is already deleted.
    /// </summary>
    public IDevicePermissions GetDevicePermissions() => new IOSDevicePermissions();

    public IResolutionSetter GetResolutionSetter() => new IOSResolutionSetter();

    /// <summary>
    /// Unlike Android, iOS uses the real parser, so -language and -branch_override work here.
    /// </summary>
    public ICommandLineArgProcessor GetCommandLineArgProcessor() => new CommandLineArgProcessor.CommandLineArgProcessor();

    public IAudioRouter GetAudioRouter() => new IosSpeakerAudioRouter();

    public IProductNameAssigner GetProductNameAssigner() => new StubProductNameAssigner();
}
