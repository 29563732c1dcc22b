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

/// <summary>Visits the NPCs of the world, and talks to them.</summary>
internal sealed class DialogueDriver(EndToEndTestBase test)
{
    public static DialogueManager Dialogues => DialogueManager.Instance!;

    public static DialogueHud Hud => Dialogues.Dialogue!.HUD!;

    /// <summary>Whether a line waits for a tap or for one of its answers.</summary>
    public static bool IsPlayersTurn => Dialogues.Dialogue is { HUD.IsWaitingForTap: true } || EndToEndTestBase.Sees("Response1");

    /// <summary>Places the player where they stand to talk to an NPC. Starts the program if it is not running.</summary>
    public NPC Visit(ActorNames name)
    {
        if (AreaManager.Instance == null)
            test.StartAndEnter(Product.WrenfoldWorld);
        var spot = NPCConfigurationsFactory.CreateSingle(name)!.Location;
        var entering = AreaManager.EnterArea(spot.Area, spot.PlayerPosition!, TransitionType.None);
        test.Until(() => entering.IsDeleted);
        test.Wait(2);
        return Here.NPCManager.Get(name)!;
    }

    /// <summary>Continues the dialogue to its end, with the first answer to each question, and takes pictures of its first lines.</summary>
    public void Finish()
    {
        const int PicturedLines = 2;
        const int MostLines = 100;
        var owner = Dialogues.Current!.Owner;
        for (var line = 0; line < MostLines; line++)
        {
            test.Until(static () => Dialogues.Dialogue == null || IsPlayersTurn);
            if (Dialogues.Dialogue == null)
                return;
            if (line < PicturedLines)
                test.ShotAfter($"{owner}-{line}", seconds: 0.4f);
            test.Tap(Hud.IsWaitingForTap ? "GoOn" : "Response1");
        }

        Assert.Fail($"The dialogue of {owner} does not end.");
    }
}
