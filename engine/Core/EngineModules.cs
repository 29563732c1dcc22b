namespace GameEngine;

/// <summary>The engine's subsystems, in the order in which they run in each phase of a frame.</summary>
internal static class EngineModules
{
    public static FrameModule[] Create() =>
    [
        new WindowModule(),
        new ApplicationModule(),
        new ContentModule(),
        new InputModule(),
        new GuiModule(),
        new TimelinesModule(),
        new AnimationModule(),
        new CameraRigModule(),
        new PhysicsModule(),
        new NavigationModule(),
        new InterfaceModule(),
        new TextModule(),
        new DrawingModule(),
        new SoundModule(),
    ];
}
