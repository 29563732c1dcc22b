using System;
using System.Collections.Generic;
using Client.Activities.Activities2D;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>A bar with the score of a game, a dial for its time, and a cross for each mistake.</summary>
/// <param name="crossItemKey">The template of a cross, or null for a game that does not count mistakes.</param>
public sealed class ScoreTimeCrossUI(Scope scope, object prefabKey, object? crossItemKey) : CanvasPiece(scope, prefabKey)
{
    private readonly CrossItem? _crossItemMaster = crossItemKey == null ? null : new CrossItem(scope, crossItemKey);
    private List<CrossItem> _crossItems = null!;

    /// <summary>Raised when the last cross is set.</summary>
    public event Action? OnAllCrossed;

    /// <summary>Not used at present.</summary>
    public string ScoreLabel
    {
        get => Part<UiText>("ScoreBody/ScoreLabel").Text;
        set => Part<UiText>("ScoreBody/ScoreLabel").Text = value;
    }

    public int Score
    {
        get;
        set
        {
            field = value;
            var text = Part<UiText>("ScoreBody/ScoreText");
            text.Text = $"{value}";
            Flourish.Bounce(text.SceneObject);
        }
    }

    public int CrossCount
    {
        get;
        set
        {
            var before = field;
            field = Math.Clamp(value, 0, _crossItems.Count);
            for (var i = 0; i < _crossItems.Count; i++)
                _crossItems[i].Crossed = i < field;
            if (field != before && field > 0 && field == _crossItems.Count)
                OnAllCrossed?.Invoke();
        }
    }

    public void SetCrossMax(int crossMax)
    {
        if (_crossItemMaster != null)
            Fill(_crossItems, crossMax, _crossItemMaster, SceneObject.Require("CrossBody"));
    }

    /// <summary>Starts the dial.</summary>
    /// <returns>A timer that ends when the time is up.</returns>
    public Timer SetTimeout(float seconds)
    {
        var dial = Part<UiImage>("TimeBody/TimerFill");
        var hand = Part<UiRect>("TimeBody/TimerHand");
        return AnimateFor(seconds, share =>
        {
            dial.FillAmount = 1 - share;
            hand.Transform.LocalRotation = Rotations.FromEuler(0, 0, -360 * share);
        });
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _crossItems = [];
        Score = 0;
    }

    private T Part<T>(string path) where T : class => SceneObject.Require(path).Get<T>()!;
}
