using Client.Layouts.Activities.Firework.Physicals.SpeechBubble;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;

namespace Client.Activities.Firework.Physicals;

/// <summary>Shows the bat's question.</summary>
public sealed class SpeechBubble(Scope scope) : Physical(scope)
{
    private readonly FMODEvent _sound = new(FMOD.Banks.Firework.sfx.Activities.Firework.SpeakBubble, scope, fadeOutOnStop: true);
    private SpeechBubbleLayout _layout = null!;

    /// <summary>The picture of the bubble behind the text, which the tutor's spotlight shows.</summary>
    public SceneObject Bub => _layout.BubSceneObject;

    public override object PrefabKey => Assets.Activities.Firework.Physicals.SpeechBubble;

    /// <summary>Shows a question, and plays the sound of the bubble.</summary>
    public void SetText(string text)
    {
        _layout.Typeset.Text = text;
        _sound.Play();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new SpeechBubbleLayout(SceneObject);
    }
}
