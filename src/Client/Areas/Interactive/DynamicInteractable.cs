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

/// <summary>An animal or fruit that shows its word to a child who comes near, and says it when it is tapped.</summary>
public sealed class DynamicInteractable(Scope scope, string word, SceneObject parent, InteractiveObjectNameTag masterTag) : Interactable(scope)
{
    /// <summary>Milliseconds between two whims.</summary>
    public const int RandomInterval = 1000;

    private const float RoomBelowTag = 0.1f;

    /// <summary>In metres from the camera. From the shore the whole farm would be drawn, tiny, at the picture's upper edge.</summary>
    private const float SeenFrom = 28;

    private readonly Prefabs _objectToLoad = Enum.Parse<Prefabs>(char.ToUpperInvariant(word[0]) + word[1..]);
    private InteractiveObjectNameTag _nameTag = null!;
    private Animator? _animator;
    private Animation? _animation;
    private AudioClip? _loadedAudioClip;
    private FMODEvent? _idleEvent;
    private FMODEvent? _interactEvent;
    private Transient? _resetTimer;
    private Transient? _saying;

    public string Word { get; } = word;

    public override object PrefabKey => _objectToLoad;

    public override float InteractRange => 10;

    public void Show() => parent.Active = true;

    public void Hide() => parent.Active = false;

    /// <summary>Says the word, makes its noise, and has the child answer. The interaction ends with the word.</summary>
    public void React()
    {
        var player = GameWorldRuntime.Player;
        player.DismissWorldActivity();
        player.Controller.StopMoving();
        WorldThings.ReportTap(_objectToLoad.ToString());
        if (_loadedAudioClip != null)
            FMODEvent.PlayOneShotWithAudioClip(AreaManager.Instance!.Current!, _loadedAudioClip);
        _interactEvent?.Play(force: true);
        _saying?.Delete();
        _saying = NewScheduleOnce((int)(1000 * (_loadedAudioClip?.Length ?? 0)), EndInteraction);
        if (_animation == null)
            return;
        player.PlayAnimationOnce(_animation);
        _resetTimer?.Delete();
        _resetTimer = NewSchedule(16, () =>
        {
            if (!player.IsMoving)
                return;
            player.PlayAnimation(ActorAnimations.Default);
            _resetTimer!.Delete();
        });
    }

    protected override IEnumerator LoadInternalPost()
    {
        if (Template!.Root.Get<PlayerReaction>() is not { } reaction)
            yield break;
        _animation = typeof(StudentAnimControllerAnimations).GetField(reaction.PlayerAnimation)?.GetValue(null) as Animation;
        if (reaction.SoundPath.Length > 0)
            yield return Asset.LoadAsync<AudioClip>(reaction.SoundPath.Replace("Assets/Resources/", ""), Scope, clip => _loadedAudioClip = clip);
    }

    protected override void PostInstantiate()
    {
        SetParent(parent);
        Shadow.Create(this);
        SceneObject.GetBelow<Renderer>().ForEach(static renderer => renderer.Reach = SeenFrom);
        _animator = SceneObject.Get<Animator>();
        AddNameTag();
        _idleEvent = MakeSound("idle");
        _interactEvent = MakeSound("Reaction");
        NewSchedule(RandomInterval, Idle);
        base.PostInstantiate();
    }

    protected override void Step()
    {
        if (!SceneObject.Exists() || !parent.Active)
            return;
        if (WorldThings.ShowTagNearPlayer(_nameTag, this) is { } distance && _animator?.Has("Distance") == true)
            _animator.SetFloat("Distance", distance);
        base.Step();
    }

    private void AddNameTag()
    {
        _nameTag = SetDependant((InteractiveObjectNameTag)masterTag.CloneInstantiate());
        _nameTag.SetParent(parent, worldPositionStays: false);
        _nameTag.Initialise(_objectToLoad.ToString());
        var box = SceneObject.Get<BoxCollider>()!;
        _nameTag.LocalPosition += Vector3.UnitY * (LocalScale.Y * (box.Centre.Y + box.Size.Y / 2) + RoomBelowTag);
    }

    /// <summary>Null for what makes no noise.</summary>
    private FMODEvent? MakeSound(string kind) => Enum.TryParse<WorldSounds>($"sfx_IW_{Word}_{kind}", ignoreCase: true, out var key)
        ? SetDependant(new FMODEvent(key, Scope, fadeOutOnStop: true, transform: Transform))
        : null;

    private void Idle()
    {
        // The animals of an area that is only loaded would be heard in the one that is shown.
        if (!parent.Exists() || !parent.ActiveInScene || AreaManager.Instance?.Current == null)
            return;
        if (_animator?.Has("Random") == true)
            _animator.SetInt("Random", Rand.NextInt(100));
        if (_idleEvent is { IsPlaying: false })
            _idleEvent.Play();
    }
}
