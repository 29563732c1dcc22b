using System.Numerics;
using Client.Layouts.World.Physicals.Environment.Interactables.UI.ItemTag;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>The word for a thing, which pops up when the child comes near.</summary>
public sealed class InteractiveObjectNameTag(Scope scope) : BaseNameTag(scope)
{
    public const float NameTagEnterAnimTime = 0.333f;
    public const float NameTagExitAnimTime = 0.333f;

    private const string Enter = "ItemTagBEnter";
    private const string Exit = "ItemTagBExit";

    /// <summary>The speed of the animator at which a state ends at once.</summary>
    private const float SpeedOfJump = 100;

    /// <summary>In metres.</summary>
    private const float Near = 2.5f;

    private ItemTagLayout _layout = null!;
    private bool _setVisibleByDistanceEnabled = true;
    private bool _nameTagHidden;

    public override object PrefabKey => Assets.World.Physicals.Environment.Interactables.UI.ItemTag;

    protected override float LetterHeight => 0.24f;

    protected override bool DefaultOn => false;

    protected override bool UpdateVisibility => false;

    public void Initialise(string name)
    {
        Write(_layout.NameText, name.ToLowerInvariant(), _layout.Background, 1.5f);
        LocalScale = new Vector3(0.1f);
        // It begins hidden, and nobody is to see it vanish.
        AnimationUtility.Play(_layout.Animator, new Animation(Exit));
        _layout.Animator.Speed = SpeedOfJump;
    }

    /// <param name="distance">From the child to the thing.</param>
    /// <param name="isBlocked">Whether the child can't use anything just now.</param>
    public void SetVisibleByDistanceAndBlockers(float distance, bool isBlocked)
    {
        if (!_setVisibleByDistanceEnabled)
            return;
        if (distance < Near && !isBlocked && _nameTagHidden)
            ShowNameTag();
        else if ((distance > Near || isBlocked) && !_nameTagHidden)
            HideNameTag();
    }

    /// <summary>While it is not enabled the tag hides, however near the child is.</summary>
    public void SetNameTagEnabled(bool enabled)
    {
        _setVisibleByDistanceEnabled = enabled;
        if (!enabled)
            HideNameTag();
    }

    protected override void CreateLayout() => _layout = new ItemTagLayout(SceneObject);

    protected override Transient ShowAnimationTransient()
    {
        _nameTagHidden = false;
        // An animator that is off would ignore the state.
        SetActive(true);
        return PlayUnlessStill(Enter, NameTagEnterAnimTime);
    }

    protected override Transient HideAnimationTransient()
    {
        _nameTagHidden = true;
        return PlayUnlessStill(Exit, NameTagExitAnimTime);
    }

    private Transient PlayUnlessStill(string state, float seconds)
    {
        if (_layout.Animator.Controller == null)
            return DeletedTransient();
        _layout.Animator.Speed = 1;
        return Play(_layout.Animator, state, seconds);
    }
}
