/*
 * Lets callers obtain services without knowing the platform; the current platform configuration
 * holds the factory to ask.
 */
using Client.EntrySequence.Platform.AudioRouter;
using Client.EntrySequence.Platform.CommandLineArgProcessor;
using Client.EntrySequence.Platform.LowMemoryWarner;
using Client.EntrySequence.Platform.ProductNameAssigner;
using Client.EntrySequence.Platform.ResolutionSetter;
using Client.Permissions;

namespace Client.EntrySequence.Platform.Factories;

/// <summary>Creates the platform-specific services. Each call returns a new instance.</summary>
public interface IPlatformFactory
{
    ILowMemoryWarner GetMemoryWarner();

    /// <summary>
    /// MicrophonePermissions fetches a new object for each request, so an implementation must not
    /// keep the user's answer in an instance field.
    /// </summary>
    IDevicePermissions GetDevicePermissions();

    IResolutionSetter GetResolutionSetter();

    ICommandLineArgProcessor GetCommandLineArgProcessor();

    IAudioRouter GetAudioRouter();

    IProductNameAssigner GetProductNameAssigner();
}
