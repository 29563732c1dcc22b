using Client.Activities;
using Client.Areas;
using Client.Dialogue;
using Client.Enums;
using Client.NPCs;
using Client.Screens;
using Client.Sequences.RewardCoinsOrItem;
using Client.Stories;
using Tech.Flow;

namespace Client.Physicals.ActorActivities;

/// <summary>The base class for the behaviour of NPCs that notice the player, and whose dialogues begin when they are tapped.</summary>
public abstract class PlayerApproachToInteract(Area areaScope, NPC npc) : NPCBehaviour(areaScope, npc)
{
    private const float CustomInteractMetres = 0.5f;

    private Service? _keepFaceToPlayerUpdater;
    private NPCInteractableEffect? _effect;

    /// <summary>Measures the player's distance; null while the behaviour is stopped or there is no player.</summary>
    public ActorRadar? Radar { get; private set; }

    /// <summary>Whether an activity runs that has not ended. The behaviours start again while the ended one is still the current one.</summary>
    private static bool IsActivityRunning => ActivityManager.Instance?.Current is { IsExiting: false };

    protected virtual float InnerRange => 1;

    protected virtual float OuterRange => 3;

    /// <summary>Whether the player stops on the side of approach, rather than at the hotspot's player position. No class overrides it at present.</summary>
    protected virtual bool MakeCustomInteractPoint => false;

    protected virtual bool KeepFaceToPlayerWhileCallingAttention => true;

    protected virtual bool KeepEffectAtAllTime => true;

    protected virtual Animation? AttentionAnimation => null;

    protected virtual Animation IdleAnimation => ActorAnimations.Default;

    public override void Start()
    {
        if (GameWorldRuntime.PlayerOrNull is { } player)
            Watch(player);
        if (KeepEffectAtAllTime)
            SetNPCEffectAppeared(true);
        base.Start();
    }

    public override void Stop()
    {
        SetNPCEffectAppeared(false);
        Radar?.Delete();
        _keepFaceToPlayerUpdater?.Delete();
        Radar = null;
        _keepFaceToPlayerUpdater = null;
        base.Stop();
    }

    public override void Interact(Actor actor)
    {
        if (RewardCoinsOrItemSequence.DealWithRewardObject(Npc.Actor))
            return;
        // The NPC ignores the player's distance from now on, until the behaviour is stopped and started again.
        Radar?.Suspend();
        SetNPCEffectAppeared(false);
        if (StoryThread.GetCurrentDialogueForActor(Npc.ActorName) is { } dialogue)
            BeginDialogue(dialogue);
    }

    /// <summary>Hides the effect, or shows it if the NPC has a dialogue and no activity is running.</summary>
    public void SetNPCEffectAppeared(bool appear)
    {
        if (!appear && _effect != null)
        {
            NPCInteractableEffect.Dispose(_effect);
            _effect = null;
        }
        else if (appear && _effect == null && !IsActivityRunning && StoryThread.HasDialogueForActor(Npc.ActorName))
        {
            _effect = NPCInteractableEffect.SpawnAndAttach(NPCInteractableEffect.EffectType.Quest, Actor);
        }
    }

    /// <summary>Plays the attention animation, turns the NPC to the player, and shows the effect.</summary>
    /// <remarks>Only the mole uses this at present, and he does not turn.</remarks>
    public virtual void StartMakingAttention()
    {
        PlayAttentionAnimation(true);
        if (KeepFaceToPlayerWhileCallingAttention)
            Actor.LookAt(GameWorldRuntime.Player, tween: true)!.Deleted += _ => _keepFaceToPlayerUpdater?.Resume();
        if (KeepEffectAtAllTime)
            SetNPCEffectAppeared(true);
    }

    public virtual void StopMakingAttention()
    {
        PlayAttentionAnimation(false);
        StopFacingPlayer();
        SetNPCEffectAppeared(KeepEffectAtAllTime);
    }

    public void PlayAttentionAnimation(bool play)
    {
        if ((play ? AttentionAnimation : IdleAnimation) is { } animation)
            Play(animation);
    }

    /// <summary>Lets the player move again.</summary>
    /// <param name="lerpMode">Not used: the camera does not move.</param>
    public void CameraRevert(LerpMode lerpMode) => GameWorldRuntime.Player.Controller.DenialOfMoving = false;

    protected virtual void BeginDialogue(DialogueSequence dialogue)
    {
        DialogueManager.Instance!.RunDialogue(dialogue);
        if (!KeepFaceToPlayerWhileCallingAttention)
            return;
        Actor.LookAt(GameWorldRuntime.Player, tween: true);
        // The NPC and the player are moved to their places when the dialogue has loaded, and not every hotspot faces the player's place.
        DialogueManager.Instance.Dialogue!.OnDialogueStarted += _ => Actor.LookAt(GameWorldRuntime.Player, tween: false);
    }

    /// <summary>Not used at present.</summary>
    protected virtual void OnPlayerInteractActor()
    {
    }

    protected virtual void OnPlayerEnterInnerRange()
    {
    }

    protected virtual void OnPlayerEnterOuterRange()
    {
    }

    protected virtual void OnPlayerExitOuterRange()
    {
    }

    private void Watch(Player player)
    {
        Radar = new ActorRadar(Actor, player, InnerRange, OuterRange);
        Radar.EnteredInnerRange += EnteredInnerRange;
        Radar.EnteredOuterRange += EnteredOuterRange;
        Radar.ExitedOuterRange += ExitedOuterRange;
        Radar.Start();
        if (!KeepFaceToPlayerWhileCallingAttention)
            return;
        _keepFaceToPlayerUpdater = Actor.NewService();
        _keepFaceToPlayerUpdater.Tick += () => Actor.LookAt(player, tween: false);
    }

    private void EnteredInnerRange()
    {
        UpdateInteractionPoint();
        OnPlayerEnterInnerRange();
    }

    private void EnteredOuterRange()
    {
        CameraRevert(LerpMode.Smooth);
        UpdateInteractionPoint();
        OnPlayerEnterOuterRange();
    }

    private void UpdateInteractionPoint()
    {
        if (MakeCustomInteractPoint)
            Actor.MakeCustomInteractionPoint(CustomInteractMetres);
    }

    private void ExitedOuterRange(bool justExited)
    {
        if (justExited)
        {
            StopMakingAttention();
            OnPlayerExitOuterRange();
        }

        StopFacingPlayer();
    }

    /// <summary>Lets the NPC look elsewhere although the player is near.</summary>
    private void StopFacingPlayer() => _keepFaceToPlayerUpdater?.Suspend();
}
