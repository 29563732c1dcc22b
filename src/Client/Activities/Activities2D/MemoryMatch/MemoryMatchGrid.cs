using System;
using System.Collections.Generic;
using System.Numerics;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Tech.Engine;
using Tech.General;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>The cards on the table, shuffled into a square as high as the screen.</summary>
public sealed class MemoryMatchGrid
{
    private readonly List<Card> _cards;
    private readonly Dictionary<Card, Vector3> _places = [];

    public MemoryMatchGrid(int xSize, int ySize, List<Card> cards, float screenSize)
    {
        if (cards.Count != xSize * ySize)
            throw new InvalidOperationException($"[Memory Match] Grid size ({xSize * ySize}) and number of cards ({cards.Count}) were different");
        _cards = Rand.ToRandomizedOrder(cards);
        var cell = new Vector2(screenSize) / new Vector2(xSize, ySize);
        for (var i = 0; i < _cards.Count; i++)
        {
            _cards[i].PrepareScale(cell);
            _cards[i].BringToFront();
            _places[_cards[i]] = new Vector3((i % xSize + 0.5f) * cell.X - screenSize / 2, screenSize / 2 - (i / xSize + 0.5f) * cell.Y, 0);
        }
    }

    /// <summary>Those that are left, row by row.</summary>
    public IReadOnlyList<Card> AllCards => _cards;

    public bool HasCards => _cards.Count > 0;

    public bool IsSpeaking => _cards.Exists(static card => card.IsPlayingAudio);

    public Vector3 GetTargetPosition(Card card) => _places[card];

    public void RemoveCard(Card card) => _cards.Remove(card);
}
