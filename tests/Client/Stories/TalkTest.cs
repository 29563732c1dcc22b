using Client.Areas;
using Client.Areas.Transitions;
using Client.Dialogue;
using Client.NPCs;
using Client.Physicals;
using Client.Stories;
using Client.UIs;
using Tests.Support;
using Velmont.Wrenfold.Shared.Build;

namespace Tests.Stories;

/// <summary>Base of tests in which a child visits the animals.</summary>
public abstract class TalkTest : EndToEndTestBase
{
    protected static DialogueManager Dialogues => DialogueManager.Instance!;

    protected static DialogueHud Hud => Dialogues.Dialogue!.HUD!;

    /// <summary>Brings the child to a few steps from an animal.</summary>
    protected NPC GoUpTo(ActorNames animal)
    {
        if (AreaManager.Instance == null)
            StartAndEnter(Product.WrenfoldWorld);
        var spot = NPCConfigurationsFactory.CreateSingle(animal)!.Location;
        var entering = AreaManager.EnterArea(spot.Area, spot.PlayerPosition!, TransitionType.None);
        Until(() => entering.IsDeleted);
        Wait(2);
        return AreaManager.Instance!.Current!.NPCManager.Get(animal)!;
    }

    /// <summary>Listens to each line, and gives the first answer to each question.</summary>
    protected void TalkToTheEnd()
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
