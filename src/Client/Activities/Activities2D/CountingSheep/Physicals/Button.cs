using System;
using System.Collections;
using Tech.Engine;
using ButtonLayout = Client.Layouts.Activities.CountingSheep.Cloud.ButtonLayout;
using States = Client.Animations.Activities.CountingSheep.Internals.Animations.Button_CountingSheep.ButtonCountingSheepAnimations;

namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>A cloud with one of the numbers to choose from.</summary>
public sealed class Button(Scope scope, object prefabKey) : Physical2D(scope)
{
    private ButtonLayout _layout = null!;

    public event Action<Button>? ButtonClicked;

    public int AnimalCount { get; private set; }

    public bool IsHidden { get; private set; }

    public override object PrefabKey => prefabKey;

    public void SetAnimalCount(int animalCount)
    {
        AnimalCount = animalCount;
        _layout.CharacterText.Text = $"{animalCount}";
    }

    public IEnumerator PlayEnterAnimation()
    {
        yield return _layout.Animator.PlayOnce(States.EnterButtonCountingSheep);
        _layout.Animator.FadeTo(States.IdleButtonCountingSheep);
    }

    public IEnumerator PlayCorrectAnimation() => Leave(States.CorrectButtonCountingSheep);

    public IEnumerator PlayIncorrectAnimation() => Leave(States.IncorrectButtonCountingSheep);

    public IEnumerator PlayDisappearAnimation() => Leave(States.DisappearButtonCountingSheep);

    public override void OnMouseUp()
    {
        if (!IsHidden)
            ButtonClicked?.Invoke(this);
    }

    protected override void PostInstantiate()
    {
        base.PostInstantiate();
        _layout = new ButtonLayout(SceneObject);
        ListenForCollisions = true;
    }

    private IEnumerator Leave(Animation state)
    {
        IsHidden = true;
        yield return _layout.Animator.PlayOnce(state);
        SetActive(false);
    }
}
