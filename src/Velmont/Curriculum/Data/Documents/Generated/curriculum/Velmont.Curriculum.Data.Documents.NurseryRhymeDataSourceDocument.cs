///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.NurseryRhymeDataSourceDocument.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

using System;
using System.Collections.Generic;
using System.ComponentModel;
using Newtonsoft.Json;
using Tech.Localisation;
using Velmont.Curriculum.Data;
using Velmont.Curriculum.Data.Documents;
using Velmont.Curriculum.Data.Documents.Library;
using Velmont.Curriculum.Data.Translatables;

namespace Velmont.Curriculum.Data.Documents;

[SerializationName("NurseryRhymeDataSource")]
[Description("The data source for Nursery Rhyme Activity")]
[DocumentCollection("DataSources")]
public partial class NurseryRhymeDataSourceDocument : CurriculumDocument<NurseryRhymeDataSourceDocument>
{
	/// <summary>
	/// Stored in JSON under the key NurseryRhymeName, not the property name. Changing that string
	/// would stop existing data from filling this property, while renaming the C# property alone
	/// leaves the key intact.
	/// </summary>
	[Description("The ID of the song that the activity will play.\nRefrain from setting this if you don't know what you are doing")]
	[JsonProperty("NurseryRhymeName")]
	public string? NurseryRhymeID { get; set; }
	
	/// <summary>
	/// Separate from the song ID, so changing the shown name does not change which song is played.
	/// </summary>
	[Description("The name displayed to the end user")]
	public Translatable<string> DisplayName { get; set; } = new();
	
	/// <summary>
	/// Null means that nothing is overridden and the default activity icon applies.
	/// </summary>
	[Description("The icon that will override the default activity icon")]
	public DocumentLink<IconDocument>? IconOverride { get; set; }
	
}
