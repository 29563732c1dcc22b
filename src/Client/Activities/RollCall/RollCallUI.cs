using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Layouts.Activities.RollCall.UIs.RollCallUI;
using GameEngine;
using Tech.Engine;
using Tech.General;
using Velmont.Wrenfold.Shared.Classroom;

namespace Client.Activities.RollCall;

/// <summary>The board of the roll call, with the pupils' cards, the number of pupils who are present, and one of the game's characters.</summary>
public sealed class RollCallUI(Scope scope) : Physical(scope)
{
    private readonly StudentCard _card = new(scope);
    private readonly List<StudentCard> _cards = [];
    private RollCallUILayout _layout = null!;

    public event Action<RollCallData, RollCallStatus>? OnStudentCardClick;

    public override object PrefabKey => Assets.Activities.RollCall.UIs.RollCallUI;

    public override bool CanvasObject => true;

    public void PopulateStudentCards(List<RollCallData> entries)
    {
        foreach (var entry in entries)
        {
            var card = _card.Clone();
            card.SetParent(_layout.ContentSceneObject, worldPositionStays: false);
            card.SetData(entry.Student);
            card.OnChange += status =>
            {
                UpdateNumbers();
                OnStudentCardClick?.Invoke(entry, status);
            };
            _cards.Add(card);
        }

        UpdateNumbers();
        FitCards();
    }

    public void UpdateNumbers() =>
        _layout.NumberText.Text = $"{_cards.Count(static card => card.Status == RollCallStatus.Present)}/{_cards.Count}";

    /// <summary>Shows one of the characters beside the board, chosen at random.</summary>
    public void RandomiseCharacterProp()
    {
        List<SceneObject> characters =
            [_layout.StorkSceneObject, _layout.BatSceneObject, _layout.SquirrelSceneObject, _layout.GirlSceneObject, _layout.BoySceneObject];
        var chosen = Rand.RandomItem(characters);
        characters.ForEach(character => character.Active = character == chosen);
    }

    protected override IEnumerator LoadInternal() => StudentCard.LoadSprites(Scope);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RollCallUILayout(SceneObject);
        RandomiseCharacterProp();
        Transform.MoveToFirst();
    }

    /// <summary>Enlarges the cards of a small class until they fill the board, so that they can be read from a distance. A large class scrolls.</summary>
    private void FitCards()
    {
        if (_cards.Count == 0)
            return;
        var content = _layout.ContentSceneObject.Get<UiRect>()!;
        var grid = content.Get<UiGrid>()!;
        var cell = grid.CellSize + grid.Spacing;
        var board = content.Transform.Parent!.Get<UiRect>()!.Rect.Size + grid.Spacing;
        var (columns, scale) = FindLargestFit(board, cell);
        if (scale <= 1)
            return;
        content.AnchorMin = content.AnchorMax = new Vector2(0.5f, 1);
        content.Size = new Vector2(columns * cell.X - grid.Spacing.X, content.Size.Y);
        content.Transform.LocalScale = new Vector3(scale);
    }

    /// <summary>Finds the number of columns with which the cards fit on the board at the largest scale.</summary>
    private (int Columns, float Scale) FindLargestFit(Vector2 board, Vector2 cell)
    {
        var best = (Columns: 1, Scale: 0f);
        var mostColumns = Math.Max(1, (int)(board.X / cell.X));
        for (var columns = 1; columns <= mostColumns; columns++)
        {
            var rows = MathF.Ceiling((float)_cards.Count / columns);
            var scale = MathF.Min(board.X / (columns * cell.X), board.Y / (rows * cell.Y));
            if (scale > best.Scale)
                best = (columns, scale);
        }

        return best;
    }
}
