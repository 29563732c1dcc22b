using System;
using Client.CurriculumObjects;
using Client.Learning;
using Velmont.Curriculum.Data.Objects;

namespace Client.Activities.Drawing;

/// <summary>A word with the assets that a painting or its title needs.</summary>
public sealed record PainterAssetData(CurriculumWord Word, CurriculumStructure Structure, WordAssets WordAssets, StructureAssets StructureAssets)
{
    public string CreateSentence() => Structure.CreateSentence(Word);

    public VoiceOverAssets SpokenBy(Type voice) => StructureAssets.GetVoiceOverStructure(Word.ID, voice);
}
