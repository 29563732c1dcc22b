/*
 * Prepares the English curriculum data for a storybook script check, with Run waiting for Prepare
 * to load it before Check is called.
 */
using System;
using System.Collections;
using Client;
using Client.Localisation;
using Client.TeacherPlatform;
using Tech.General;

namespace EngineClient;

/// <summary>A placeholder for checking storybook scripts against the words that they teach.</summary>
public sealed class ScriptPartChecker : RuntimeChecker.Checker
{
    public override IEnumerator Run()
    {
        yield return Prepare();
        Check();
    }

    private static IEnumerator Prepare()
    {
        // The language is chosen before the collections load, and only the three collections named
        // below are requested.
        LocalisationManager.SetLanguage(Language.English, false);
        AssetMappings.Initialize();
        yield return CollectionManager.Initialize(Collection.Phonemes | Collection.Words | Collection.Phonics, null);
        Assert.NotNull(CollectionManager.CurriculumWordCollection, "CurriculumWordCollection MUST NOT be null!");
    }

    private static void Check() => throw new NotImplementedException("needs to be fixed up to not rely on the topic enum");
}
