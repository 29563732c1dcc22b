namespace GameEngine;

/// <summary>Registers the font asset types, and raises an event when a frame's texts have been rebuilt.</summary>
internal sealed class TextModule : FrameModule
{
    public override void Start(EngineHost host)
    {
        FontLibrary.Register();
        FontLibrary.WarmUp();
    }

    public override void RaiseTextsRebuilt() => RichText.RaiseRebuilt();

    public override void Stop() => FontLibrary.Reset();
}
