using Client.Areas;
using Client.Areas.Transitions;
using Client.Dialogue;
using Client.NPCs;
using Client.Physicals;
using Client.Stories;
using Client.UIs;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;
using static Tests.Support.GameState;

namespace Tests.Stories;

/// <summary>Base of tests in which the player visits the NPCs of the world.</summary>
public abstract class DialogueTestBase : EndToEndTestBase
{
    protected static DialogueManager Dialogues => DialogueManager.Instance!;

    protected static DialogueHud Hud => Dialogues.Dialogue!.HUD!;

    /// <summary>Places the player a few steps away from an NPC.</summary>
    protected NPC VisitNpc(ActorNames name)
    {
        if (AreaManager.Instance == null)
            StartAndEnter(Product.WrenfoldWorld);
        var spot = NPCConfigurationsFactory.CreateSingle(name)!.Location;
        var entering = AreaManager.EnterArea(spot.Area, spot.PlayerPosition!, TransitionType.None);
        Until(() => entering.IsDeleted);
        Wait(2);
        return Here.NPCManager.Get(name)!;
    }

    /// <summary>Continues the dialogue to its end, with the first answer to each question.</summary>
    protected void FinishDialogue()
    {
        var owner = Dialogues.Current!.Owner;
        for (var line = 0; ; line++)
        {
            Until(static () => Dialogues.Dialogue is null or { HUD.IsWaitingForTap: true } || All("Response1").Count > 0);
            if (Dialogues.Dialogue == null)
                return;
            if (line < 2)
            {
                Wait(0.4f);
                Shot($"{owner}-{line}");
            }

            Tap(Hud.IsWaitingForTap ? "GoOn" : "Response1");
        }
    }
}
