using System.Numerics;
using Client.Layouts.World.Physicals.Environment.Interactables.UI.ItemTag;
using Tech.Engine;
using Tech.Flow;

namespace Client.Physicals;

/// <summary>The word for an object, which appears when the player comes near.</summary>
public sealed class InteractiveObjectNameTag(Scope scope) : BaseNameTag(scope)
{
    public const float NameTagEnterAnimTime = 0.333f;
    public const float NameTagExitAnimTime = 0.333f;

    /// <summary>The distance from which the word is visible, in metres.</summary>
    private const float VisibleDistance = 2.5f;

    private const string Enter = "ItemTagBEnter";
    private const string Exit = "ItemTagBExit";

    /// <summary>The animator speed at which a state ends immediately.</summary>
    private const float InstantSpeed = 100;

    private const float Scale = 0.1f;

    /// <summary>The width of the board on each side of the word, in the tag's own units.</summary>
    private const float BoardMargin = 1.5f;

    private ItemTagLayout _layout = null!;
    private bool _setVisibleByDistanceEnabled = true;
    private bool _nameTagHidden;

    public override object PrefabKey => Assets.World.Physicals.Environment.Interactables.UI.ItemTag;

    protected override bool DefaultOn => false;

    protected override bool UpdateVisibility => false;

    public void Initialise(string name)
    {
        Write(_layout.NameText, name.ToLowerInvariant(), _layout.Background, BoardMargin);
        LocalScale = new Vector3(Scale);
        // The tag starts hidden, and the exit animation must not be visible.
        AnimationUtility.Play(_layout.Animator, new Animation(Exit));
        _layout.Animator.Speed = InstantSpeed;
    }

    /// <summary>Shows the word while the player is near its object and free to use it. In a dialogue, it would cover the speakers.</summary>
    public void ShowNear(Player player, Physical thing) => SetVisibleByDistanceAndBlockers(
        Vector3.Distance(player.Position, thing.Position), player.Controller.InteractBlockers.Count > 0 || GameManager.PlayerIsInDialogue());

    /// <param name="distance">The distance from the player in metres.</param>
    /// <param name="isBlocked">Whether the tag must be hidden at any distance, because the player is busy.</param>
    public void SetVisibleByDistanceAndBlockers(float distance, bool isBlocked)
    {
        if (!_setVisibleByDistanceEnabled)
            return;
        if (distance < VisibleDistance && !isBlocked && _nameTagHidden)
            ShowNameTag();
        else if ((distance > VisibleDistance || isBlocked) && !_nameTagHidden)
            HideNameTag();
    }

    /// <summary>Enables or disables the tag. A disabled tag stays hidden, however near the player is.</summary>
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
        // The animator of an inactive object would ignore the state.
        SetActive(true);
        return PlayIfAnimated(Enter, NameTagEnterAnimTime);
    }

    protected override Transient HideAnimationTransient()
    {
        _nameTagHidden = true;
        return PlayIfAnimated(Exit, NameTagExitAnimTime);
    }

    private Transient PlayIfAnimated(string state, float seconds)
    {
        if (_layout.Animator.Controller == null)
            return DeletedTransient();
        _layout.Animator.Speed = 1;
        return Play(_layout.Animator, state, seconds);
    }
}
