using Client.Layouts.Common.Misc.SpeechBubble;
using Tech.Engine;

namespace Client.Physicals;

/// <summary>A text in the world that faces the camera. Not used at present.</summary>
public sealed class SpeechBubble(Scope scope) : Physical(scope)
{
    private SpeechBubbleLayout _layout = null!;

    public override object PrefabKey => Assets.Common.Misc.SpeechBubble;

    public void SetText(string text) => _layout.Text.Text = text;

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SpeechBubbleLayout(SceneObject);
        NewService().Tick += () => Rotation = GameCamera.VirtualCameraRender.Transform.Rotation;
    }
}
