using System.Linq;
using Client.Activities.Activities2D.MemoryMatch;
using GameEngine;

namespace Tests.Support;

/// <summary>Plays a game of memory match in an end-to-end test.</summary>
internal sealed class MemoryMatchDriver(EndToEndTestBase test, MemoryMatchActivity game)
{
    /// <summary>Accepts the settings, and waits until a card can be turned.</summary>
    public void Begin()
    {
        // The button is disabled until the choices of the settings have loaded.
        test.Until(static () => SceneObject.AllOf<UiButton>().Exists(static button => button is { Interactable: true, SceneObject.Name: "ContinueButton" }));
        test.Tap("ContinueButton");
        test.Until(() => game.WaitsForCard);
    }

    /// <summary>Finds one pair after the other without a mistake.</summary>
    /// <remarks>This works only in the world. In the classroom, the second card can't be turned while the first one speaks.</remarks>
    public void FindAllPairs()
    {
        foreach (var pair in game.Grid!.AllCards.GroupBy(static card => card!.PairID).ToList())
        {
            test.Until(() => game.WaitsForCard);
            foreach (var card in pair)
                test.Pointer.Tap(PointerDriver.PlaceOf(card!.Position));
        }
    }
}
