using System;
using System.Collections.Generic;
using System.Linq;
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

    public void PopulateStudentCards(IEnumerable<RollCallData> pupils)
    {
        foreach (var pupil in pupils)
        {
            var card = (StudentCard)_card.CloneInstantiate();
            card.SetParent(_layout.ContentSceneObject, worldPositionStays: false);
            card.SetData(pupil);
            card.OnChange += status =>
            {
                UpdateNumbers();
                OnStudentCardClick?.Invoke(pupil, status);
            };
            _cards.Add(card);
        }

        UpdateNumbers();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new RollCallUILayout(SceneObject);
        List<SceneObject> friends =
            [_layout.StorkSceneObject, _layout.BatSceneObject, _layout.SquirrelSceneObject, _layout.GirlSceneObject, _layout.BoySceneObject];
        var chosen = Rand.RandomItem(friends);
        friends.ForEach(friend => friend.Active = friend == chosen);
        Transform.MoveToFirst();
    }

    private void UpdateNumbers() => _layout.NumberText.Text = $"{_cards.Count(static card => card.Status == RollCallStatus.Present)}/{_cards.Count}";
}
