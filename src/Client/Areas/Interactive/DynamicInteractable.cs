using System;
using System.Collections;
using System.Numerics;
using Client.Animations.World.Physicals.Actors.Player.StudentAnimController;
using Client.Areas;
using Client.Assets.World.Physicals.Environment.Interactables;
using Client.Physicals;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.Flow;
using Tech.FMOD;
using Tech.General;
using WorldSounds = Client.FMOD.Banks.World.sfx.World._Misc_;

namespace Client.InteractiveWorld;

/// <summary>A learning object, such as an animal or a fruit. It shows its word when the player comes near, and says it when it is tapped.</summary>
/// <remarks>It never ends the interaction itself. The player controller does so when the player taps elsewhere.</remarks>
public sealed class DynamicInteractable : Interactable
{
    /// <summary>The period of the idle timer, in milliseconds.</summary>
    public const int RandomInterval = 1000;

    private const int ResetIntervalMilliseconds = 16;
    private const float GapBelowTag = 0.1f;

    /// <summary>The distance in metres beyond which the object is not drawn. Otherwise the whole farm would be drawn when seen from the shore.</summary>
    private const float CullDistance = 28;

    private readonly Prefabs _objectToLoad;
    private readonly SceneObject _parent;
    private readonly InteractiveObjectNameTag _masterTag;
    private readonly bool _cloned;
    private InteractiveObjectNameTag _nameTag = null!;
    private Animator? _animator;
    private bool _animatorHasDistanceParameter;
    private bool _animatorHasRandomParameter;
    private Animation? _animation;
    private AudioClip? _loadedAudioClip;
    private FMODEvent? _idleEvent;
    private FMODEvent? _interactEvent;
    private Transient? _resetTimer;

    /// <param name="word">Must name a template; see <see cref="HasTemplate"/>.</param>
    /// <param name="parent">The holder object, which is switched to show and hide the learning object.</param>
    public DynamicInteractable(Scope scope, string word, SceneObject parent, InteractiveObjectNameTag masterTag) : base(scope)
    {
        Word = word;
        _parent = parent;
        _masterTag = masterTag;
        _objectToLoad = Enum.Parse<Prefabs>(word.UppercaseFirst());
    }

    /// <summary>Creates another object for the word of a loaded one, and reuses what that one has loaded.</summary>
    public DynamicInteractable(Scope scope, DynamicInteractable existing, SceneObject parent) : this(scope, existing.Word, parent, existing._masterTag)
    {
        Template = existing.Template;
        _loadedAudioClip = existing._loadedAudioClip;
        _animation = existing._animation;
        _cloned = true;
    }

    public string Word { get; }

    /// <summary>Null, because the object loads its template itself and shares it with its copies.</summary>
    public override object? PrefabKey => null;

    public override float InteractRange => 10;

    public static bool HasTemplate(string? word) => Enum.IsDefined(typeof(Prefabs), word.UppercaseFirst());

    public void Show() => _parent.Active = true;

    public void Hide() => _parent.Active = false;

    /// <summary>Ends what the player is doing, records the tap in the statistics, says the word, plays the reaction sound, and lets the player react.</summary>
    public void React()
    {
        var player = GameWorldRuntime.Player;
        player.DismissWorldActivity();
        player.Controller.StopMoving();
        InteractiveWorldController.ReportTap(_objectToLoad.ToString());
        if (_loadedAudioClip != null)
            FMODEvent.PlayOneShotWithAudioClip(AreaManager.Instance!.Current!, _loadedAudioClip);
        _interactEvent?.Play(force: true);
        if (_animation == null)
            return;
        player.PlayAnimationOnce(_animation);
        _resetTimer?.Delete();
        _resetTimer = NewSchedule(ResetIntervalMilliseconds, () => ResetOnceMoving(player));
    }

    /// <summary>Does nothing. Not used at present.</summary>
    public void StopSounds()
    {
    }

    /// <summary>Reads the avatar's reaction and loads the word's recording, as far as the template names them.</summary>
    public IEnumerator LoadReaction()
    {
        if (Template!.Root.Get<PlayerReaction>() is not { } reaction)
            yield break;
        _animation = typeof(StudentAnimControllerAnimations).GetField(reaction.PlayerAnimation)?.GetValue(null) as Animation;
        if (reaction.SoundPath.Length > 0)
            yield return Asset.LoadAsync<AudioClip>(reaction.SoundPath.Replace("Assets/Resources/", ""), Scope, clip => _loadedAudioClip = clip);
    }

    protected override IEnumerator LoadInternal()
    {
        if (_cloned)
            yield break;
        yield return Asset.LoadAsync<ObjectTemplate>(_objectToLoad, Scope, template => Template = template);
        yield return LoadReaction();
    }

    protected override void PostInstantiate()
    {
        SetParent(_parent);
        Shadow.Create(this);
        SceneObject.GetBelow<Renderer>().ForEach(static renderer => renderer.Reach = CullDistance);
        _animator = SceneObject.Get<Animator>();
        _animatorHasDistanceParameter = _animator?.Has("Distance") == true;
        _animatorHasRandomParameter = _animator?.Has("Random") == true;
        AddNameTag();
        _idleEvent = CreateSound("idle");
        _interactEvent = CreateSound("Reaction");
        NewTimer(RandomInterval, ongoing: true, "dynamic interactable timer: " + this).Elapsed += Idle;
        base.PostInstantiate();
    }

    protected override void Step()
    {
        if (!SceneObject.Exists() || !_parent.Active)
            return;
        if (GameWorldRuntime.PlayerOrNull is { IsInstatiated: true } player)
        {
            _nameTag.ShowNear(player, this);
            if (_animatorHasDistanceParameter)
                _animator!.SetFloat("Distance", Vector3.Distance(player.Position, Position));
        }

        base.Step();
    }

    private void ResetOnceMoving(Player player)
    {
        if (!player.IsMoving)
            return;
        player.PlayAnimation(ActorAnimations.Default);
        _resetTimer!.Delete();
    }

    private void AddNameTag()
    {
        _nameTag = SetDependant(_masterTag.Clone());
        _nameTag.SetParent(_parent, worldPositionStays: false);
        _nameTag.Initialise(_objectToLoad.ToString());
        var box = SceneObject.Get<BoxCollider>()!;
        _nameTag.LocalPosition += Vector3.UnitY * (LocalScale.Y * (box.Centre.Y + box.Size.Y / 2) + GapBelowTag);
    }

    /// <summary>Returns null for a word without such a sound, such as a fruit.</summary>
    private FMODEvent? CreateSound(string kind) => Enum.TryParse<WorldSounds>($"sfx_IW_{Word}_{kind}", ignoreCase: true, out var key)
        ? SetDependant(new FMODEvent(key, Scope, fadeOutOnStop: true, transform: Transform))
        : null;

    private void Idle()
    {
        // The objects of a hidden area must not be heard in the current one.
        if (!_parent.Exists() || !_parent.ActiveInScene || AreaManager.Instance?.Current == null)
            return;
        // From 0 to 99, so that an animator can choose among movements by percentage.
        if (_animatorHasRandomParameter)
            _animator!.SetInt("Random", Rand.NextInt(100));
        if (_idleEvent is { IsPlaying: false })
            _idleEvent.Play();
    }
}
