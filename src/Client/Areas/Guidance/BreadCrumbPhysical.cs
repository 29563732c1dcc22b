using Client.Layouts.Common.Physicals.BreadCrumb;
using GameEngine;
using Tech.Engine;

namespace Client.Areas.Guidance;

/// <summary>The visible object of a crumb: a dot, a letter or the picture of a word.</summary>
public sealed class BreadCrumbPhysical(Scope scope) : Physical(scope)
{
    private const float NormalisedFadeLength = 0.25f;

    /// <summary>The width in metres that fits the disc behind a letter.</summary>
    private const float WidestText = 0.34f;

    private static int _nextId;

    private BreadCrumbLayout _layout = null!;
    private float _fontSize;
    private string? _fittedText;
    private CrumbType _crumbType;
    private bool? _isAnimated;

    /// <summary>The forms in which a crumb can be displayed.</summary>
    public enum CrumbType
    {
        Undefined,
        Dot,
        Phoneme,
        Icon,
    }

    public override object PrefabKey => Assets.Common.Physicals.BreadCrumb;

    public Animator LetterAnimator => _layout.Animator;

    public Animator IconAnimator => _layout.IconAnimator;

    public void SetCrumbType(CrumbType type)
    {
        if (type == _crumbType)
            return;
        _crumbType = type;
        _isAnimated = null;
        _layout.Dot.Active = type == CrumbType.Dot;
        _layout.Letter.Active = type == CrumbType.Phoneme;
        _layout.Icon.Active = type == CrumbType.Icon;
    }

    public void SetAsDot() => SetCrumbType(CrumbType.Dot);

    public void SetAsLetter(string letterText, Color color)
    {
        SetCrumbType(CrumbType.Phoneme);
        var text = _layout.Text;
        text.Color = color;
        // This is called in every frame, and laying out a text is slow.
        if (_fittedText == letterText)
            return;
        _fittedText = letterText;
        text.Text = letterText;
        // Some sounds are written with two or three letters.
        text.FontSize = _fontSize;
        text.FontSize = _fontSize * float.Min(1, WidestText / text.MeshBounds.Size.X);
    }

    public void SetAsIcon(Texture iconTexture)
    {
        SetCrumbType(CrumbType.Icon);
        _layout.IconMeshRenderer.Material!.MainTexture = iconTexture;
    }

    /// <summary>Forgets the current type, so that a reused crumb can start its animation again, which ends when the crumb is deactivated.</summary>
    public void SetAsUndefined() => _crumbType = CrumbType.Undefined;

    /// <summary>Starts or stops the animation of a letter or picture. Repeating a call does not restart it.</summary>
    public void EnableAnimator(bool enable)
    {
        if (_isAnimated == enable || _crumbType is not (CrumbType.Phoneme or CrumbType.Icon))
            return;
        _isAnimated = enable;
        var (animator, on, off) = _crumbType == CrumbType.Phoneme
            ? (LetterAnimator, "BreadCrumbPulse", "BreadCrumbIdle")
            : (IconAnimator, "IconIdle", "IconExit");
        if (enable)
            animator.Play(on);
        else
            animator.Fade(off, 0, NormalisedFadeLength);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        SceneObjectName = "BreadCrumb_" + _nextId++;
        _layout = new BreadCrumbLayout(SceneObject);
        _fontSize = _layout.Text.FontSize;
    }
}
