using System;
using System.Collections.Generic;
using System.Linq;
using Tech.General;
using Velmont.Curriculum.Data.Documents;

namespace Client.Learning;

/// <summary>The loaded recordings of a sentence, and the rules by which one is chosen.</summary>
public sealed class StructureAssets(DocumentID documentID) : MappingInstance(documentID)
{
    public List<VoiceOverAssets> VoiceOverAssetsCollection { get; set; } = [];

    /// <summary>Not used at present.</summary>
    public IEnumerable<VoiceOverAssets> GetInclusiveVoiceOverStructures(DocumentID inputWordID) =>
        VoiceOverAssetsCollection.Where(recording => recording.InputWordIds.Contains(inputWordID));

    public IEnumerable<VoiceOverAssets> GetVoiceOverStructures(IEnumerable<DocumentID> inputWords) =>
        VoiceOverAssetsCollection.Where(recording => inputWords.All(recording.InputWordIds.Contains));

    /// <summary>Returns a voice's recording of the sentence in which this word alone fills the slots.</summary>
    public VoiceOverAssets GetVoiceOverStructure(DocumentID inputWord, Type voType) =>
        VoiceOverAssetsCollection.First(recording => recording.VoiceOverType == voType && recording.InputWordIds is [var only] && only == inputWord);

    /// <summary>Not used at present.</summary>
    public VoiceOverAssets GetVoiceOverStructure(IEnumerable<DocumentID> inputWords, Type voType) =>
        GetVoiceOverStructures(inputWords).First(recording => recording.VoiceOverType == voType);

    public VoiceOverAssets GetVoiceOverStructure()
    {
        if (VoiceOverAssetsCollection.Count == 0)
            Log.Error($"#StructureAssets#[StructureAssets] Couldn't find any structure assets loaded for question {DocumentID}");
        return VoiceOverAssetsCollection.First();
    }

    /// <summary>Returns a recording that matches both filters, or any recording if none does.</summary>
    public VoiceOverAssets GetVoiceOverStructureSafe(IEnumerable<DocumentID>? inputWords, Type? preferableVoType) =>
        GetVoiceOverStructures(inputWords ?? []).FirstOrDefault(recording => preferableVoType == null || recording.VoiceOverType == preferableVoType)
        ?? GetVoiceOverStructure();

    public void Merge(StructureAssets other) =>
        VoiceOverAssetsCollection = [.. VoiceOverAssetsCollection.Union(other.VoiceOverAssetsCollection, new VoStructureEqualityComparer())];
}
