using Client.Activities.Activities2D.MemoryMatch;
using Client.Activities.Activities2D.MemoryMatch.Physicals;

namespace Tests.Support;

/// <summary>Tells tests when they can turn a card of memory match.</summary>
internal static class MemoryMatchState
{
    extension(MemoryMatchActivity game)
    {
        /// <summary>Whether a tap on a hidden card would turn it now.</summary>
        public bool WaitsForCard => game is { _allowInput: true, CardInteractionInProgress: false, Grid: { } grid }
            && grid.AllCards.Exists(static card => card is { CurrentState: Card.CardState.FaceDown });
    }
}
