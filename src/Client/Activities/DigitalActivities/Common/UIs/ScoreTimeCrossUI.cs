using System;
using System.Collections.Generic;
using Client.Activities.Activities2D;
using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.Activities.DigitalActivities.Common.UIs;

/// <summary>The score of a game, the dial of its time and the crosses of its mistakes.</summary>
/// <param name="crossItemKey">Null for a game in which mistakes cost nothing.</param>
public sealed class ScoreTimeCrossUI(Scope scope, object prefabKey, object? crossItemKey) : CanvasPiece(scope, prefabKey)
{
    private readonly CrossItem? _crossItemMaster = crossItemKey == null ? null : new CrossItem(scope, crossItemKey);
    private List<CrossItem> _crossItems = null!;

    /// <summary>Raised when the last cross is set.</summary>
    public event Action? OnAllCrossed;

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
            Fill(_crossItems, crossMax, _crossItemMaster, SceneObject.Find("CrossBody")!);
    }

    /// <summary>Lets the dial run down.</summary>
    /// <returns>What ends when the time is up.</returns>
    public Timer SetTimeout(float seconds)
    {
        var timer = NewTimerf(seconds);
        var dial = Part<UiImage>("TimeBody/TimerFill");
        var hand = Part<UiRect>("TimeBody/TimerHand");
        void Show(float share)
        {
            dial.FillAmount = 1 - share;
            hand.Transform.LocalRotation = Rotations.FromEuler(0, 0, -360 * share);
        }
        Show(0);
        timer.Tick += () => Show(Math.Clamp(timer.PercentageComplete, 0, 1));
        timer.Elapsed += () => Show(1);
        return timer;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _crossItems = [];
        Score = 0;
    }

    private T Part<T>(string path) where T : class => SceneObject.Find(path)!.Get<T>()!;
}
