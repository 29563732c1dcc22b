using System.Collections;
using Client.Assets.Screens.Common_;
using Client.Layouts.Screens.Common.EnglishSkillIcons.EnglishSkillIcon;
using GameEngine;
using Tech.Engine;

namespace Client.Learning;

/// <summary>The UI icon of one English skill.</summary>
public sealed class EnglishSkillIcon : Physical
{
    private readonly EnglishSkill _englishSkill;
    private readonly bool _autoLoadIcon;
    private EnglishSkillIconLayout? _layout;
    private Sprite? _sprite;

    /// <summary>Creates an icon that is blank until it is given a sprite.</summary>
    public EnglishSkillIcon(Scope scope)
        : base(scope)
    {
    }

    /// <summary>Creates an icon that loads the picture of a skill by itself. Not used at present.</summary>
    public EnglishSkillIcon(Scope scope, EnglishSkill skill)
        : base(scope)
    {
        _englishSkill = skill;
        _autoLoadIcon = true;
    }

    public override object PrefabKey => EnglishSkillIcons.EnglishSkillIcon;

    public override bool CanvasObject => true;

    public void SetIcon(Sprite? sprite) => _layout!.Image.Sprite = sprite;

    protected override IEnumerator LoadInternal()
    {
        yield return base.LoadInternal();
        if (!_autoLoadIcon)
            yield break;
        var icon = _englishSkill.GetIconFuture(Scope);
        yield return icon;
        _sprite = icon.Value;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new EnglishSkillIconLayout(SceneObject);
        if (_autoLoadIcon)
            SetIcon(_sprite);
    }
}
