using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities.Activities2D.MemoryMatch.Physicals;
using Tech.Engine;
using Tech.General;

namespace Client.Activities.Activities2D.MemoryMatch;

/// <summary>The cards on the table, which are shuffled and fill a square of the screen's height.</summary>
public sealed class MemoryMatchGrid
{
    private readonly Vector2 _gridSize;
    private readonly Vector2 _spacing;

    /// <param name="xSize">The number of columns.</param>
    /// <param name="ySize">The number of rows.</param>
    /// <param name="cards">The cards, one for each cell. They are removed from this list.</param>
    /// <param name="screenSize">The height of the screen, in units of the scene.</param>
    public MemoryMatchGrid(int xSize, int ySize, List<Card> cards, float screenSize)
    {
        if (cards.Count != xSize * ySize)
            throw new InvalidOperationException($"[Memory Match] Grid size ({xSize * ySize}) and number of cards ({cards.Count}) were different");
        XSize = xSize;
        YSize = ySize;
        RemainingCards = cards.Count;
        _gridSize = new Vector2(screenSize);
        _spacing = _gridSize / new Vector2(xSize, ySize);
        for (var x = 0; x < xSize; x++)
            CardGrid.Add([.. new Card?[ySize]]);
        foreach (var cell in Cells)
        {
            var card = Rand.PopRandom(cards);
            card.PrepareScale(new Vector2(TargetXScale, TargetYScale));
            card.SetGridValues(cell);
            CardGrid[cell.X][cell.Y] = card;
        }

        ApplyToAll(static card => card.BringToFront());
    }

    public int XSize { get; }

    public int YSize { get; }

    /// <summary>The factor by which each card is wider than its template, so that it fills its cell.</summary>
    public float TargetXScale => _spacing.X;

    /// <summary>The factor by which each card is higher than its template.</summary>
    public float TargetYScale => _spacing.Y;

    public int RemainingCards { get; private set; }

    public bool HasCards => RemainingCards > 0;

    /// <summary>The cards by column and row. The cell of a card that has been removed is empty.</summary>
    public List<List<Card?>> CardGrid { get; } = [];

    /// <summary>The content of all cells, column by column.</summary>
    public List<Card?> AllCards => [.. CardGrid.SelectMany(static column => column)];

    /// <summary>All cells, row by row.</summary>
    public IEnumerable<GridCoordinates> Cells =>
        Enumerable.Range(0, XSize * YSize).Select(place => new GridCoordinates(place % XSize, place / XSize));

    public void ApplyToAll(Action<Card> action)
    {
        foreach (var card in AllCards)
        {
            if (card is { IsDeleted: false })
                action(card);
        }
    }

    public Card? GetCard(GridCoordinates cell) => CardGrid[cell.X][cell.Y];

    public Card? RemoveCard(GridCoordinates cell)
    {
        var card = GetCard(cell);
        CardGrid[cell.X][cell.Y] = null;
        RemainingCards--;
        return card;
    }

    public Card? RemoveCard(Card card) => RemoveCard(card.Coordinates);

    /// <summary>The centre of a cell. The first row is the uppermost.</summary>
    public Vector3 GetTargetPosition(GridCoordinates cell)
    {
        var fromUpperLeft = _spacing * new Vector2(cell.X + 0.5f, cell.Y + 0.5f);
        return new Vector3(fromUpperLeft.X - _gridSize.X / 2, _gridSize.Y / 2 - fromUpperLeft.Y, 0);
    }

    /// <summary>The other card with the same word.</summary>
    public Card GetPair(Card card) =>
        AllCards.Find(other => other != null && Card.IsPair(card, other)) ?? throw new InvalidOperationException("[Grid] Could not locate a pair");

    /// <summary>The first remaining card and its partner. They are a random pair because the cards were shuffled. Not used at present.</summary>
    public Pair<Card, Card> GetRandomPair()
    {
        var card = AllCards.First(static card => card is { IsDeleted: false })!;
        return new Pair<Card, Card>(card, GetPair(card));
    }

    /// <summary>A cell: its column from the left, and its row from the top.</summary>
    public readonly record struct GridCoordinates(int X, int Y);
}
