using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Client;
using Client.Activities.Common.UI;
using Client.Assets.Activities.VoiceOver;
using Client.CurriculumObjects;
using Client.Entities.ActivityLauncher.Requirements;
using Client.Localisation;
using Client.TeacherPlatform;
using GameWorld.Core;
using GameWorld.Progression.Core;
using Tech.Flow;
using Tech.Speech.Recognizers.Sphinx;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Objects;

namespace EngineClient;

/// <summary>Checks that the speech recogniser's dictionary has every word of the curriculum that robot talk can practise.</summary>
public sealed class SpeechRecChecker : RuntimeChecker.Checker
{
    private const int LevelCount = 10;

    /// <summary>Robot talk uses only words with a sentence that both of these voices have recorded.</summary>
    private static readonly List<Type> VoiceOverTypes = [typeof(Student), typeof(Robot)];

    public override IEnumerator Run()
    {
        yield return Prepare();
        yield return Check();
    }

    /// <summary>Logs what the dictionary lacks. The parts of a term such as "ice cream" are looked up one by one.</summary>
    public static void ValidateWithSpeechRecognition(string targetComboWord) => MicrophonePrompt.FindRecognizableWords(targetComboWord);

    public static IEnumerator Prepare()
    {
        LocalisationManager.SetLanguage(Language.English, false);
        AssetMappings.Initialize();
        yield return CurriculumAssetMap.Initialize();
        yield return CollectionManager.Initialize(Collection.Words | Collection.Structures | Collection.ProgressionLevels, null);
        GameWorldProgression.Initialise(LevelsFactory.Create());
        yield return new SphinxRecognizer().Loading;
    }

    public static IEnumerator Check()
    {
        var levels = GameWorldProgression.GetInstance().Progression.Levels;
        Expect("Progression.Levels.Count", levels.Count, LevelCount);

        var structures = CollectionManager.StructureCollection.ToList();
        foreach (var level in levels)
        {
            var spoken = new List<string>();
            yield return new Barrier([.. level.AllCurriculumWords.Select(word => new Coroutine(() => AddIfSpoken(word, structures, spoken)))]);
            spoken.ForEach(ValidateWithSpeechRecognition);
        }

        // Finds nothing at present, because words that are built from documents have no topics.
        foreach (var topic in Enum.GetValues<WrenfoldTopic>())
        {
            var spoken = new List<string>();
            foreach (var word in CollectionManager.CurriculumWordCollection.GetByTopic(topic))
                yield return AddIfSpoken(word, structures, spoken);
            spoken.ForEach(ValidateWithSpeechRecognition);
        }
    }

    private static IEnumerator AddIfSpoken(CurriculumWord word, List<CurriculumStructure> structures, List<string> spoken) =>
        RequireStructureVoiceOver.StructureVoiceOversExist(word.ID, structures, VoiceOverTypes, exist =>
        {
            if (exist)
                spoken.Add(word.Text!);
        });
}
