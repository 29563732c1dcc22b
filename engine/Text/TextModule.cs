namespace GameEngine;

/// <summary>Brings fonts into the content, and tells everybody when a frame's texts are done.</summary>
internal sealed class TextModule : FrameModule
{
    public override void Start(EngineHost host)
    {
        FontLibrary.Register();
        FontLibrary.WarmUp();
    }

    public override void TextsRebuilt() => RichText.RaiseRebuilt();

    public override void Stop() => FontLibrary.Forget();
}
