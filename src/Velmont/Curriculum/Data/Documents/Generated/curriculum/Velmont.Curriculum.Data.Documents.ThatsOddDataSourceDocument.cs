///////////////////////////////////////////////////////////////////////////
// Generated Code - Velmont.Curriculum.Data.Documents.ThatsOddDataSourceDocument.cs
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

[SerializationName("ThatsOddDdataSource")]
[Description("A data source that contains a list of lists of words. Used for activities like That's Odd")]
[DocumentCollection("DataSources")]
public partial class ThatsOddDataSourceDocument : CurriculumDocument<ThatsOddDataSourceDocument>
{
	/// <summary>
	/// One entry per round, in list order; null until assigned, so check it before starting a
	/// round.
	/// </summary>
	public List<ThatsOddRoundData>? RoundData { get; set; }
	
	public partial class ThatsOddRoundData
	{
		/// <summary>
		/// Starts as true, so audio is turned off only by an explicit false.
		/// </summary>
		[Description("Do you want the word audio played when revealed?")]
		public bool WillHaveVocabAudio { get; set; } = true;
		
		/// <summary>
		/// Refers to a position in Words, so reordering or removing words means updating it. The
		/// initial 0 points at the first word, and with 4 words the last position is 3.
		/// </summary>
		[Description("The index of the odd word")]
		[Required]
		public int OddIndex { get; set; } = 0;
		
		/// <summary>
		/// Null until assigned, so check it and its length before using OddIndex.
		/// </summary>
		[Description("The words used for a given round")]
		[Required]
		public List<DocumentLink<CurriculumWordDocument>>? Words { get; set; }
		
	}
}
