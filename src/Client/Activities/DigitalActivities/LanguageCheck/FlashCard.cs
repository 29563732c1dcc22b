using System;
using Client.Activities.DigitalActivities.Common.UIs;
using Client.Layouts.Activities.DigitalActivities.LanguageCheck.UIs.FlashCard;
using Tech.Engine;
using Templates = Client.Assets.Activities.DigitalActivities.LanguageCheck.UIs;

namespace Client.Activities.DigitalActivities.LanguageCheck;

/// <summary>The picture of one sentence.</summary>
public sealed class FlashCard(Scope scope) : CanvasPiece(scope, Templates.FlashCard)
{
    public void Show(LanguageCheckPage.Entry entry, Action clicked)
    {
        var layout = new FlashCardLayout(SceneObject);
        SceneObjectName = "flashcard-" + entry.Answer.Text;
        layout.ElementRawImage.Texture = entry.Picture;
        layout.CardButton.OnClick += clicked;
    }
}
