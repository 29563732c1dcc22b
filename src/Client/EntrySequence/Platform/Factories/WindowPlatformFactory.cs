/*
 * Chooses the services for Windows and Mac, which share one platform configuration. Low memory and
 * the command line have working classes, while resolution, audio routing and product name have
 * stubs.
 */
using Client.EntrySequence.Platform.AudioRouter;
using Client.EntrySequence.Platform.CommandLineArgProcessor;
using Client.EntrySequence.Platform.LowMemoryWarner;
using Client.EntrySequence.Platform.ProductNameAssigner;
using Client.EntrySequence.Platform.ResolutionSetter;
using Client.Permissions;

namespace Client.EntrySequence.Platform.Factories;

/// <summary>Creates the services of the desktop versions.</summary>
public sealed class WindowPlatformFactory : IPlatformFactory
{
    public ILowMemoryWarner GetMemoryWarner() => new LowMemoryWarner.LowMemoryWarner();

    public IDevicePermissions GetDevicePermissions() => new Window_S_DevicePermissions();

    public IResolutionSetter GetResolutionSetter() => new StubResolutionSetter();

    /// <summary>
    /// With "-language 3" the parser reports 3; without the option, or with a value that is no
    /// number, it reports NoChoice.
    /// </summary>
    public ICommandLineArgProcessor GetCommandLineArgProcessor() => new CommandLineArgProcessor.CommandLineArgProcessor();

    public IAudioRouter GetAudioRouter() => new StubAudioRouter();

    public IProductNameAssigner GetProductNameAssigner() => new StubProductNameAssigner();
}
