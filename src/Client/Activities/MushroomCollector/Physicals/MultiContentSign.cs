using System;
using System.Collections;
using System.Linq;
using Client.Learning;
using Client.Physicals;
using GameEngine;
using Tech.Flow;
using Tech.FMOD;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.MushroomCollector.Physicals;

/// <summary>A sign that presents a word in the form of its learning category: as text, as a picture or by its sound.</summary>
public abstract class MultiContentSign(MushroomActivity activity) : Interactable(activity)
{
    public static readonly Color DefaultTextColour = Color.Black;

    /// <summary>The strength of the cloud shadows on a picture.</summary>
    private const float CloudsInfluence = 0.42f;

    /// <summary>The pauses in milliseconds before each time the word is said. The last one is used for all further times.</summary>
    private static readonly int[] Pauses = [400, 700, 1000, 1500];

    private WorldText? _text;
    private MeshRenderer? _picture;
    private Material? _signMaterial;
    private Coroutine? _soundRepeater;

    public LearningCategory LearningCategory { get; private set; }

    /// <summary>Whether the sign shows text. Not used at present.</summary>
    public bool StringContent => LearningCategory is LearningCategory.Reading or LearningCategory.TextStructure;

    /// <summary>The render queue of the picture. It comes after the board, whose edges would otherwise show through the picture's soft edges.</summary>
    public virtual int TextRenderQueue => 3000;

    protected MushroomActivity Activity { get; } = activity;

    /// <param name="center">Whether this is the sign in the middle, which asks the question.</param>
    public void SetContentType(LearningCategory questionCategory, LearningCategory answerCategory, bool center) =>
        LearningCategory = center ? questionCategory : answerCategory;

    public virtual void PresentContent(CurriculumWord word, ActivityAssetLoader<MushroomActivityData> assetContainer)
    {
        var assets = assetContainer.Get<WordAssets>(word)!;
        switch (LearningCategory)
        {
            case LearningCategory.Reading or LearningCategory.TextStructure:
                _text!.Text = word.Text ?? "";
                _text.Color = DefaultTextColour;
                StartSoundRepeating(assets.AudioClip);
                break;
            case LearningCategory.Image:
                _signMaterial ??= CreateSignMaterial();
                _signMaterial.MainTexture = assets.Texture;
                _picture!.SharedMaterial = _signMaterial;
                break;
            case LearningCategory.Speech:
                StartSoundRepeating(assets.AudioClip);
                break;
            case LearningCategory.SpeechStructure:
                var sentence = assetContainer.Get<StructureAssets>(assets.GetStructure()!)!;
                NewCoroutine(() => ClientExtensions.PlayClips(sentence.GetVoiceOverStructure().AudioClips.OfType<AudioClip>(), Scope));
                break;
            default:
                throw new NotImplementedException("Don't know how to present this category of content: " + LearningCategory);
        }
    }

    public void StopSoundRepeating()
    {
        _soundRepeater?.Delete();
        _soundRepeater = null;
    }

    public IEnumerator PlaySoundRepeatForever(AudioClip sound)
    {
        for (var said = 0; ; said++)
        {
            yield return Pauses[Math.Min(said, Pauses.Length - 1)];
            yield return FMODEvent.PlayOneShotWithAudioClipFunc(Scope, sound);
        }
    }

    private protected void Bind(WorldText text) => _text = text;

    private protected void Bind(MeshRenderer picture) => _picture = picture;

    private Material CreateSignMaterial()
    {
        var material = new Material(ShaderManager.UnlitTransparent) { Queue = TextRenderQueue };
        material.SetFloat("_CloudsInfluence", CloudsInfluence);
        return material;
    }

    private void StartSoundRepeating(AudioClip? sound)
    {
        StopSoundRepeating();
        if (sound != null)
            _soundRepeater = NewCoroutine(() => PlaySoundRepeatForever(sound));
    }
}
