namespace GameEngine;

/// <summary>The areas of the engine, in the order in which they take part in each phase of a frame.</summary>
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
