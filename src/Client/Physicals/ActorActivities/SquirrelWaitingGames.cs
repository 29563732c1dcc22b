using System.Linq;
using Client.Areas;
using Client.Dialogue;
using Client.Learning;
using Client.Screens;
using Client.Stories;
using Tech.Engine;
using Lines = Client.Assets.Activities.VoiceOver.Squirrel;
using Moves = Client.Animations.World.Physicals.Actors.Squirrel.SquirrelController.SquirrelControllerAnimations;

namespace Client.Physicals.ActorActivities;

/// <summary>The behaviour of the squirrel, who waits at her hotspot. When she has said "Let's play!", the player goes to her nearest game.</summary>
public sealed class SquirrelWaitingGames(Area areaScope, NPC npc) : NPCStandingWait(areaScope, npc)
{
    public override ActorNames ActorName => ActorNames.Squirrel;

    protected override Animation IdleAnimation => Moves.Idle;

    protected override Animation AttentionAnimation => Moves.Attention;

    public override void Interact(Actor actor)
    {
        base.Interact(actor);
        var dialogues = DialogueManager.Instance!;
        if (dialogues.Current?.GetFirstEntry()?.VoiceOverSpeech is Lines.LetsPlay)
            dialogues.Dialogue!.OnDialogueResultSelected += _ => dialogues.Dialogue!.Deleted += _ => LeadToGame();
    }

    private void LeadToGame()
    {
        var games = AreaScope.ActivityLauncherManager.Launchers.Where(static launcher => launcher.ActivityConfig.Type == EngineActivityType.Mushroom);
        if (games.MinBy(game => game.Position.Distance2D(Actor.Position)) is { } nearest)
            GameWorldRuntime.PlayerOrNull?.Controller.SelectedInteractable(nearest);
    }
}
