using System;
using System.Collections.Generic;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.Common.UIs;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>A bar with the title of a game, and a box for each round or life.</summary>
/// <param name="roundItemKey">The template of a round's box, or null for a game without rounds.</param>
public sealed class TopUI(Scope scope, object prefabKey, object? roundItemKey) : CanvasPiece(scope, prefabKey)
{
    private readonly RoundItem? _roundItemMaster = roundItemKey == null ? null : new RoundItem(scope, roundItemKey);
    private List<RoundItem> _roundItems = null!;
    private UiText _titleText = null!;

    /// <summary>Creates the bar with its usual templates.</summary>
    public TopUI(Scope scope) : this(scope, Templates.TopUI1, Templates.RoundItem1)
    {
    }

    public string Title
    {
        get => _titleText.Text;
        set
        {
            _titleText.Text = value;
            _titleText.Transform.Parent!.SceneObject.Active = !string.IsNullOrEmpty(value);
        }
    }

    /// <summary>The number of ticked boxes: the finished rounds, or the remaining lives.</summary>
    public int RoundCount
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, _roundItems.Count);
            for (var i = 0; i < _roundItems.Count; i++)
                _roundItems[i].Ticked = i < field;
        }
    }

    public bool CompleteAllRounds => RoundCount >= _roundItems.Count;

    public void Open(string title, int rounds = 0)
    {
        Instantiate();
        Title = title;
        SetRoundMax(rounds);
    }

    public void SetRoundMax(int roundMax)
    {
        var board = SceneObject.Require("RoundCount");
        board.Active = _roundItemMaster != null && roundMax > 0;
        if (_roundItemMaster != null)
            Fill(_roundItems, roundMax, _roundItemMaster, board);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _roundItems = [];
        _titleText = SceneObject.Require("TitleContainer/Title").Get<UiText>()!;
    }
}
