using System.Linq;
using Client.Layouts.Activities.ShadowMatchUp.VocabElement;
using GameEngine;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.Common.Physicals;

namespace Client.Activities.DigitalActivities.Common.Physicals;

/// <summary>A tile that shows a picture or a written word.</summary>
public class VocabPhysical : VocabPhysicalBase
{
    private readonly object _prefabKey = Templates.VocabElement;

    public VocabPhysical(Scope scope) : base(scope)
    {
    }

    public VocabPhysical(object prefabKey, Scope scope) : base(scope) => _prefabKey = prefabKey;

    /// <summary>Wraps an existing object that has the same structure as the usual template. Not used at present.</summary>
    public VocabPhysical(SceneObject sceneObject, Scope scope) : base(sceneObject, scope) => Layout = new VocabElementLayout(sceneObject);

    /// <summary>The empty placeholder beside this tile, onto which the matching tile snaps.</summary>
    public VocabPhysical? SnapToPlaceholder { get; set; }

    public VocabPhysical? MatchingVocabPhysical { get; set; }

    public VocabElementLayout Layout { get; private set; } = null!;

    public override object PrefabKey => _prefabKey;

    public override Sprite? Sprite
    {
        get => Layout.SpriteRenderer.Sprite;
        set => Layout.SpriteRenderer.Sprite = value;
    }

    public override UiRect RectTransform => Layout.VocabElementRectTransform;

    protected virtual bool LoadBaseLayout => true;

    public WorldText? GetTypesetObject() => SceneObject.GetBelow<WorldText>(inactiveToo: true).FirstOrDefault();

    /// <param name="maxFontSize">The largest font size, or -1 to keep the template's.</param>
    public void SetText(string text, Color colour, float maxFontSize = -1)
    {
        if (GetTypesetObject() is not { } label)
            return;
        label.Text = text;
        label.Color = colour;
        label.Enabled = true;
        label.SceneObject.Active = true;
        if (maxFontSize > -1)
            label.MaxSize = maxFontSize;
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        if (LoadBaseLayout)
            Layout = new VocabElementLayout(SceneObject);
    }
}
