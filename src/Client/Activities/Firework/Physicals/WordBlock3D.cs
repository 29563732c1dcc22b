using System.Numerics;
using Client.Animations.Activities.Firework.Physicals.Internals.Animators.Cloze;
using Client.Layouts.Activities.Firework.Physicals.WordBlock3D;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.Firework.Physicals;

/// <summary>One word in the sky, or the gap for it. Its origin is its left end.</summary>
public sealed class WordBlock3D(Scope scope) : Physical(scope)
{
    private const float SlideSeconds = 0.5f;

    private WordBlock3DLayout _layout = null!;
    private Timer? _slide;
    private bool _targeted;

    public string Text => _layout.Typeset.Text;

    public bool IsCloze => Text == FireworksSentenceInstance.ClozeText;

    public float Length => _layout.Typeset.MeshBounds.Size.X;

    public float Height => _layout.Typeset.RenderedHeight;

    public UiRect RectTransform => SceneObject.Get<UiRect>()!;

    /// <summary>The point below the middle of the word at which its rocket bursts.</summary>
    public Vector3 RocketTargetPosition => Transform.PointToWorld(new Vector3(Length / 2, -1, 0));

    public override object PrefabKey => Assets.Activities.Firework.Physicals.WordBlock3D;

    public void SetWord(string word)
    {
        _layout.Typeset.Text = word;
        _layout.MeshRenderer.Enabled = !IsCloze;
        _layout.Cloze.Active = IsCloze;
        _layout.ClozeTransform.LocalPosition = _layout.ClozeTransform.LocalPosition with { X = Length / 2 };
    }

    /// <summary>Starts or stops the pulse that marks the gap to be filled next.</summary>
    public void SetTargeted(bool targeted)
    {
        if (targeted == _targeted)
            return;
        _targeted = targeted;
        AnimationUtility.Play(_layout.ClozeAnimator, targeted ? ClozeAnimations.ClozeGrowing : ClozeAnimations.ClozeStill);
    }

    public void MoveTo(Vector3 localPosition, bool tween)
    {
        _slide?.Delete();
        var start = LocalPosition;
        if (tween)
            _slide = AnimateFor(SlideSeconds, progress => LocalPosition = Vector3.Lerp(localPosition, start, float.Pow(1 - progress, 4)));
        else
            LocalPosition = localPosition;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new WordBlock3DLayout(SceneObject);
    }
}
