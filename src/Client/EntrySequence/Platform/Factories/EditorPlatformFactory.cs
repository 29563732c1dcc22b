/*
 * Combines stubs with the real command-line parser and a simulated permission prompt, so that a
 * target platform can be imitated inside an editor.
 */
using Client.EntrySequence.Platform.AudioRouter;
using Client.EntrySequence.Platform.CommandLineArgProcessor;
using Client.EntrySequence.Platform.LowMemoryWarner;
using Client.EntrySequence.Platform.ProductNameAssigner;
using Client.EntrySequence.Platform.ResolutionSetter;
using Client.Permissions;
using Velmont.Wrenfold.Shared.Build;

namespace Client.EntrySequence.Platform.Factories;

/// <summary>Creates services that simulate a target platform inside an editor. Not used at present.</summary>
public sealed class EditorPlatformFactory(BuildPlatform platform) : IPlatformFactory
{
    /// <summary>
    /// Only the permissions depend on this value; the other services are the same whichever target
    /// is simulated.
    /// </summary>
    public BuildPlatform Platform { get; } = platform;

    /// <summary>
    /// This stub subscribes to nothing, so low memory frees no assets here.
    /// </summary>
    public ILowMemoryWarner GetMemoryWarner() => new StubLowMemoryWarner();

    /// <summary>
    /// A prompt appears only when the simulated platform is iOS.
    /// </summary>
    public IDevicePermissions GetDevicePermissions() => new EditorDevicePermissions(Platform);

    public IResolutionSetter GetResolutionSetter() => new StubResolutionSetter();

    public ICommandLineArgProcessor GetCommandLineArgProcessor() => new CommandLineArgProcessor.CommandLineArgProcessor();

    public IAudioRouter GetAudioRouter() => new StubAudioRouter();

    public IProductNameAssigner GetProductNameAssigner() => new AppSettingsProductNameAssigner();
}
