using System;
using Client.Activities.Activities2D;
using Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.LetsCountButton;
using Client.Layouts.Activities.DigitalActivities.LetsCount.Physicals.LetsCountButtonOtherUnit;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.LetsCount.Physicals;

namespace Client.Activities.DigitalActivities.LetsCount;

/// <summary>A shape that is counted with a tap, and then shows its number. It can also show the picture of a word.</summary>
public sealed class LetsCountButton(Scope scope, LetsCountMode mode) : Physical2D(scope)
{
    private const float UnitSide = 0.8f;

    private SpriteRenderer _shape = null!;
    private SpriteRenderer? _unit;
    private SceneObject _numberCircle = null!;
    private WorldText _numberText = null!;

    /// <summary>Called on each tap. The game removes it at the first one, because a shape is counted only once.</summary>
    public Action? OnClick { get; set; }

    /// <summary>The shape's number, or 0 until it has been counted. Not used at present.</summary>
    public int Number { get; private set; }

    public override object PrefabKey => mode == LetsCountMode.Numbers ? Templates.LetsCountButton : Templates.LetsCountButtonOtherUnit;

    public void SetSprite(Sprite sprite) => _shape.Sprite = sprite;

    /// <summary>Shows the picture of a word on the shape, in <see cref="LetsCountMode.RandomWords"/>.</summary>
    public void SetUnitSprite(Sprite? sprite)
    {
        if (_unit == null)
            return;

        // The number is a child of the picture, but must not be scaled with it.
        var circle = _numberCircle.Transform;
        circle.SetParent(Transform);
        _unit.ShowFitted(sprite, UnitSide);
        circle.SetParent(_unit.Transform);
    }

    /// <summary>Scales the button, whose template is one unit wide, to the size of a cell.</summary>
    public void Resize(float side)
    {
        foreach (var part in Transform.Children)
        {
            part.LocalPosition *= side;
            part.LocalScale *= side;
        }

        SceneObject.Get<BoxCollider2D>()!.Size *= side;
    }

    public void ClickButton(int number)
    {
        Number = number;
        _numberText.Text = $"{number}";
        _numberCircle.Active = true;
    }

    public override void OnMouseDown()
    {
        base.OnMouseDown();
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
            _numberCircle = layout.NumberCircleSceneObject;
            _numberText = layout.NumberText;
        }
        else
        {
            var layout = new LetsCountButtonOtherUnitLayout(SceneObject);
            _shape = layout.SpriteRenderer;
            _unit = layout.UnitImageSceneObject.Get<SpriteRenderer>();
            _numberText = layout.NumberText;
            _numberCircle = _numberText.Transform.Parent!.SceneObject;
        }
    }
}
