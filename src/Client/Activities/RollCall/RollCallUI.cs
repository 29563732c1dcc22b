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

/// <summary>The board with the cards, how many of them are here, and a friend who looks on.</summary>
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
            var card = (StudentCard)_card.CloneInstantiate();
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

    /// <summary>Shows one of the friends who look on.</summary>
    public void RandomiseCharacterProp()
    {
        List<SceneObject> friends =
            [_layout.StorkSceneObject, _layout.BatSceneObject, _layout.SquirrelSceneObject, _layout.GirlSceneObject, _layout.BoySceneObject];
        var chosen = Rand.RandomItem(friends);
        friends.ForEach(friend => friend.Active = friend == chosen);
    }

    protected override IEnumerator LoadInternal() => StudentCard.LoadSprites(Scope);

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RollCallUILayout(SceneObject);
        RandomiseCharacterProp();
        Transform.MoveToFirst();
    }

    /// <summary>Enlarges the cards of a small class until they fill the board, to be read from the carpet. A large class scrolls.</summary>
    private void FitCards()
    {
        var content = _layout.ContentSceneObject.Get<UiRect>()!;
        var grid = content.Get<UiGrid>()!;
        var cell = grid.CellSize + grid.Spacing;
        var board = content.Transform.Parent!.Get<UiRect>()!.Rect.Size + grid.Spacing;
        var (scale, columns) = Enumerable.Range(1, Math.Max(1, (int)(board.X / cell.X)))
            .Select(columns => (Scale: MathF.Min(board.X / (columns * cell.X), board.Y / (MathF.Ceiling((float)_cards.Count / columns) * cell.Y)), columns))
            .MaxBy(static fit => fit.Scale);
        if (_cards.Count == 0 || scale <= 1)
            return;
        content.AnchorMin = content.AnchorMax = new Vector2(0.5f, 1);
        content.Size = new Vector2(columns * cell.X - grid.Spacing.X, content.Size.Y);
        content.Transform.LocalScale = new Vector3(scale);
    }
}
