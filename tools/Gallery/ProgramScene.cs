using Client.EntrySequence;
using GameEngine;
using Tech.Engine;

namespace Gallery;

/// <summary>A scene on the program's own canvas, with running services, screens and tweens.</summary>
public abstract class ProgramScene : GalleryScene
{
    /// <summary>The program's canvas, for further elements.</summary>
    private protected InterfaceStage Stage { get; private set; } = null!;

    public sealed override void Build()
    {
        PlazaBackdrop.Build();
        InterfaceStage.AddCanvasCamera(CameraClear.Depth);
        new SceneObject("EventSystem").Add<UiDispatcher>();
        SetupApplicationSequence.HookIntoFrames();
        VelmontInput.Initialize();
        Tech.Engine.GameCanvas.Initialize(isFullScreen: false);
        ScreenManager.Initialize();
        Stage = new InterfaceStage(Tech.Engine.GameCanvas.Canvas);
        Fill();
    }

    /// <summary>Adds the elements of the scene to the stage.</summary>
    protected abstract void Fill();
}
