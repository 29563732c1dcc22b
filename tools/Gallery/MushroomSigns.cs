/*
 * Sets up six signs on a meadow, three for answers and three for questions, under a camera that
 * looks down at them. Place instantiates the template of a sign, and the matching layout class
 * wraps the new object to give access to its text or picture. The normal signs get a word, the
 * wide ones a sentence and the square ones a texture.
 */
using System.Numerics;
using Client.Assets.Activities.MushroomCollector;
using Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignNormal;
using Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignSquare;
using Client.Layouts.Activities.MushroomCollector.Physicals.AnswerSignWide;
using Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignNormal;
using Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignSquare;
using Client.Layouts.Activities.MushroomCollector.Physicals.QuestionSignWide;
using GameEngine;
using WrenfoldTools.Content;

namespace Gallery;

/// <summary>The signs of the mushroom game for all kinds of questions and answers, from the angle of the game's camera.</summary>
public sealed class MushroomSigns : GalleryScene
{
    private const string Word = "mushroom";
    private const string Sentence = "I can see a mushroom.";

    public override void Build()
    {
        Toys.AddMeadow();
        Picture.LookAtCamera(new Vector3(0, 6.4f, 7.6f), new Vector3(0, 0.5f, -0.6f), fieldOfView: 40);
        var picture = ContentPack.Load<Texture>("Activities/Common/Content/Pictures/Mushroom")!;

        // The answers stand at z = -1 and the questions at z = 1.6, which is nearer to the camera
        // at z = 7.6.
        new AnswerSignNormalLayout(Place(Physicals.AnswerSignNormal, 2.6f, -1)).Text.Text = Word;
        new AnswerSignSquareLayout(Place(Physicals.AnswerSignSquare, 0.4f, -1)).Picture.Material!.MainTexture = picture;
        new AnswerSignWideLayout(Place(Physicals.AnswerSignWide, -2.2f, -1)).Text.Text = Sentence;
        new QuestionSignNormalLayout(Place(Physicals.QuestionSignNormal, 2.6f, 1.6f)).Text.Text = Word;
        new QuestionSignSquareLayout(Place(Physicals.QuestionSignSquare, 0.6f, 1.6f)).Picture.Material!.MainTexture = picture;
        new QuestionSignWideLayout(Place(Physicals.QuestionSignWide, -1.8f, 1.6f)).Text.Text = Sentence;
    }

    /// <summary>
    /// The enum value is turned into a pack path by KeyTable, so a sign is chosen without writing
    /// its path here.
    /// </summary>
    private static SceneObject Place(Physicals sign, float x, float z) =>
        ContentPack.Load<ObjectTemplate>(KeyTable.PathOf(sign))!.Instantiate(new Vector3(x, 0.2f, z));
}
