using System;
using System.Numerics;
using Client.Extensions;
using Client.Layouts.Screens.TeacherPlatform.Common.Prefabs.ClassSelection.ClassCard;
using Client.TeacherPlatform.Sections.Common;
using GameEngine;
using Tech.Engine;
using Velmont.Wrenfold.Classroom.API.Models.Shared;
using Keys = Client.Assets.Screens.TeacherPlatform.Common_.Prefabs_.ClassSelection;

namespace Client.TeacherPlatform.Utility.ClassSelection;

/// <summary>One class to choose.</summary>
public sealed class ClassCard(Scope scope) : BoundPhysical<ClassCardLayout>(scope)
{
    public event Action<Class>? OnSelected;

    public override object PrefabKey => Keys.ClassCard;

    public void SetValues(Class cl)
    {
        Layout.ClassName.Text = RichText.Escape(cl.Name ?? "");
        Layout.Description.Text = cl.AgeGroup.UserFriendlyString();
        Layout.Icon.Sprite = TeacherPlatform.Instance!.ClassIcon;
        Layout.Button.ClearOnClickEvents();
        Layout.Button.OnClick += () => OnSelected?.Invoke(cl);
    }

    /// <summary>Chooses this card's class, unless the card is gone.</summary>
    public void Press()
    {
        if (!IsDeleted)
            Layout.Button.Press();
    }

    public void SetColour(int index) => Layout.Icon.Transform.Parent!.Get<UiImage>()!.Color = CardColours.Ground(index);

    public void SetHorizontalPosition(float x) => Layout.Button.UiRect.AnchoredPosition = new Vector2(x, 0);
}
