namespace GameEngine;

/// <summary>Registers the font asset types, and raises <see cref="RichText.Rebuilt"/> in every frame after all texts have been laid out.</summary>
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
