/*
 * Chooses the services for Android: working classes for low memory and microphone permission, and
 * stubs for the rest.
 */
using Client.EntrySequence.Platform.AudioRouter;
using Client.EntrySequence.Platform.CommandLineArgProcessor;
using Client.EntrySequence.Platform.LowMemoryWarner;
using Client.EntrySequence.Platform.ProductNameAssigner;
using Client.EntrySequence.Platform.ResolutionSetter;
using Client.Permissions;

namespace Client.EntrySequence.Platform.Factories;

/// <summary>Creates the services of the Android version.</summary>
public sealed class AndroidPlatformFactory : IPlatformFactory
{
    /// <summary>
    /// Constructing the warner already subscribes it to the low-memory event, so a caller need not
    /// start it.
    /// </summary>
    public ILowMemoryWarner GetMemoryWarner() => new LowMemoryWarner.LowMemoryWarner();

    public IDevicePermissions GetDevicePermissions() => new AndroidDevicePermissions();

    public IResolutionSetter GetResolutionSetter() => new StubResolutionSetter();

    /// <summary>
    /// The stub reads no arguments and reports NoChoice, so no language is requested this way on
    /// Android.
    /// </summary>
    public ICommandLineArgProcessor GetCommandLineArgProcessor() => new StubCommandLineArgProcessor();

    public IAudioRouter GetAudioRouter() => new StubAudioRouter();

    public IProductNameAssigner GetProductNameAssigner() => new StubProductNameAssigner();
}
