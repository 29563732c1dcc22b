///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.SongsActivityDataSourceDocument.cs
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

[SerializationName("SongDataSource")]
[Description("A data source representing a single song for the Songs activity")]
[DocumentCollection("DataSources")]
public partial class SongsActivityDataSourceDocument : CurriculumDocument<SongsActivityDataSourceDocument>
{
	/// <summary>
	/// Varies by teaching language, whereas Description uses the plain Translatable. ToString reads
	/// this property.
	/// </summary>
	[Description("The name displayed to the end user")]
	public TeachingTranslatable<string> DisplayName { get; set; } = new();
	
	/// <summary>
	/// A Guid cannot be null, so Guid.Empty is what marks a song that has not been chosen.
	/// </summary>
	[Description("The ID of the song\n\n Do not set this unless you know the IDs")]
	public Guid SongID { get; set; } = Guid.Empty;
	
	/// <summary>
	/// Starts as an empty object, so text can be added directly.
	/// </summary>
	[Description("The description of this song, usually appears in the library when inspecting individual songs")]
	public Translatable<string> Description { get; set; } = new();
	
	/// <summary>
	/// Gives the UK English name whatever the current culture. The null check covers a DisplayName
	/// later set to null, in which case the result is null.
	/// </summary>
	public override string? ToString() => DisplayName?[TeachingCulture.EnglishUk];
}
