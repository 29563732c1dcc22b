using System;
using System.Linq;
using System.Numerics;
using Client.Extensions;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ClassSelection.ClassCard;
using Client.TeacherPlatform.Sections.Common;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Keys = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs_.ClassSelection;

namespace Client.TeacherPlatform.Utility.ClassSelection;

/// <summary>The card of one class in the class selection panel.</summary>
public sealed class ClassCard(Scope scope) : BoundPhysical<ClassCardLayout>(scope)
{
    private Class _classData = null!;

    public event Action<Class>? OnSelected;

    public override object PrefabKey => Keys.ClassCard;

    /// <summary>Sets both anchors of a rectangle to one point of its parent. Not used at present.</summary>
    public static void SetRectAnchor(float x, float y, UiRect rect)
    {
        var anchor = new Vector2(x, y);
        rect.AnchorMin = anchor;
        rect.AnchorMax = anchor;
    }

    /// <summary>Sets the anchors and the pivot of a rectangle without moving it. Not used at present.</summary>
    public static void SetPivot(UiRect rect, float x, float y)
    {
        var shift = rect.Size * (new Vector2(x, y) - rect.Pivot);
        var position = rect.Transform.LocalPosition + new Vector3(shift, 0);
        SetRectAnchor(x, y, rect);
        rect.Pivot = new Vector2(x, y);
        rect.Transform.LocalPosition = position;
    }

    public void SetValues(Class cl)
    {
        _classData = cl;
        Layout.ClassName.Text = RichText.Escape(cl.Name ?? "");
        Layout.Description.Text = cl.AgeGroup.UserFriendlyString();
        Layout.Icon.Sprite = TeacherPlatform.Instance!.ClassIcon;
        InitialBadge.Show(SceneObject, cl.Name, ClassAbbreviation.Of(cl.Name ?? "", TeacherPlatform.Classes.Select(static other => other.Name ?? "")));
        Layout.Button.ClearOnClickEvents();
        Layout.Button.OnClick += Select;
    }

    /// <summary>Selects this card's class. The button works only once.</summary>
    public void Select()
    {
        Layout.Button.OnClick -= Select;
        OnSelected?.Invoke(_classData);
    }

    /// <summary>Presses the card's button, unless the card has been deleted.</summary>
    public void Press()
    {
        if (!IsDeleted)
            Layout.Button.Press();
    }

    public void SetColour(int index) => Layout.Icon.Transform.Parent!.Get<UiImage>()!.Color = CardColours.Ground(index);

    public void SetHorizontalPosition(float x) => Layout.Button.UiRect.AnchoredPosition = new Vector2(x, 0);
}
