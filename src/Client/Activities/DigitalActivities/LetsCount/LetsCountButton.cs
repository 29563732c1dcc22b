using System;
using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.LetsCountButton;
using Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.LetsCountButtonOtherUnit;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.LetsCount.Physicals;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>A shape that is counted by a tap. It then shows its number, and the picture of what is counted if that is a thing.</summary>
public sealed class LetsCountButton(Scope scope, LetsCountMode mode) : Physical2D(scope)
{
    private const float UnitSide = 0.8f;

    private SpriteRenderer _shape = null!;
    private SceneObject _counted = null!;
    private WorldText _numberText = null!;

    public event Action? OnClick;

    /// <summary>0 until it is counted.</summary>
    public int Number { get; private set; }

    public override object PrefabKey => mode == LetsCountMode.Numbers ? Templates.LetsCountButton : Templates.LetsCountButtonOtherUnit;

    public void SetSprite(Sprite sprite) => _shape.Sprite = sprite;

    public void SetUnitSprite(Sprite? sprite)
    {
        // The number hangs below the picture, and is not to take on its size.
        var circle = _numberText.Transform.Parent!;
        circle.SetParent(Transform);
        _counted.Get<SpriteRenderer>()!.ShowFitted(sprite, UnitSide);
        circle.SetParent(_counted.Transform);
    }

    public void ClickButton(int number)
    {
        Number = number;
        _numberText.Text = $"{number}";
        _counted.Active = true;
        if (mode == LetsCountMode.RandomWords)
            _shape.Color = Color.White.WithAlpha(0.35f);
        Flourish.Bounce(SceneObject);
    }

    public override void OnMouseDown()
    {
        if (Number == 0)
            OnClick?.Invoke();
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        ListenForCollisions = true;
        if (mode == LetsCountMode.Numbers)
        {
            var layout = new LetsCountButtonLayout(SceneObject);
            _shape = layout.SpriteRenderer;
            _counted = layout.NumberCircleSceneObject;
            _numberText = layout.NumberText;
        }
        else
        {
            var layout = new LetsCountButtonOtherUnitLayout(SceneObject);
            _shape = layout.SpriteRenderer;
            _counted = layout.UnitImageSceneObject;
            _numberText = layout.NumberText;
        }
    }
}
