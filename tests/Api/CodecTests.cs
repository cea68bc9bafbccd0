/*
 * Pins down the MessagePack form that the codec writes and reads: key order, sizes of numbers and
 * strings, records with and without keys, and what is refused with MsgPackException. The small
 * cases share one serializer of Sample, and the MessagePack library turns their JSON into bytes
 * and back, so the codec is not measured against itself. The wide cases take records from
 * SampleRecords, then pack, unpack or damage them. Fixed seeds make the damage repeatable.
 */
using K7.Api.Codec;
using K7.Api.Samples;
using K7.Api.Shared;
using MessagePack;

namespace K7.Api;

public class CodecTests
{
    /// <summary>One field of every kind.</summary>
    public sealed class Sample
    {
        /// <summary>
        /// The fields stand in another order than their keys sort, so writing them as declared
        /// would fail the key order test. With a, a2 and a_b the character after the shared letter
        /// decides.
        /// </summary>
        public string? text;
        public int a2;
        public int a;
        public int a_b;
        public uint count;
        public long number;
        public float ratio;
        public int? maybe;
        public long?[]? slots;
        public Dictionary<int, int>? map;
        public Sample[]? rows;
    }

    private static readonly MsgPackSerializer<Sample> Codec = MsgPackSerializer<Sample>.GetSerializer();

    [Fact]
    public void ARequestIsAMapOfAllItsFields()
    {
        var request = new Lesson.Start.Request.Main { program_id = 1, lesson_id = 2, use_deck_no = 3 };
        // 84 opens a map of four: item_id, lesson_id, program_id, use_deck_no. item_id was not set
        // and still goes out, as C0 (nil), and the keys are sorted, not in the order of the
        // initializer.
        Assert.Equal(
            "84A76974656D5F6964C0A96C6573736F6E5F696402AA70726F6772616D5F696401AB7573655F6465636B5F6E6F03",
            Convert.ToHexString(MsgPackSerializer<Lesson.Start.Request.Main>.GetSerializer().Pack(request)));
    }

    /// <summary>
    /// Plain ordinal sorting would put a2 before a_b, since the digit 2 (0x32) is below the
    /// underscore (0x5F). The order matters beyond looks: records without keys are read by these
    /// same positions.
    /// </summary>
    [Fact]
    public void KeysSortUnderscoreThenDigitsThenLetters() => Assert.Equal(
        """{"a":0,"a_b":0,"a2":0,"count":0,"map":null,"maybe":null,"number":0,"ratio":0,"rows":null,"slots":null,"text":null}""",
        ToJson(Codec.Pack(new Sample())));

    /// <summary>
    /// Signed fields keep to signed forms: 200 in an int is D1 00C8, while in a uint it is CC C8.
    /// String lengths count UTF-8 bytes, so 128 times é makes 256 and needs the two-byte length DA
    /// 0100.
    /// </summary>
    [Fact]
    public void ValuesTakeTheShortestFormOfTheirKind()
    {
        (string Key, Sample Sample, string Bytes)[] cases =
        [
            ("a", new() { a = 127 }, "7F"), ("a", new() { a = 200 }, "D100C8"), ("a", new() { a = 70_000 }, "D200011170"),
            ("a", new() { a = -32 }, "E0"), ("a", new() { a = -100 }, "D09C"), ("a", new() { a = -129 }, "D1FF7F"),
            ("number", new() { number = 70_000 }, "D200011170"),
            ("number", new() { number = 5_000_000_000 }, "D3000000012A05F200"),
            ("count", new() { count = 200 }, "CCC8"), ("count", new() { count = 300 }, "CD012C"),
            ("count", new() { count = uint.MaxValue }, "CEFFFFFFFF"),
            ("ratio", new() { ratio = 1.5f }, "CA3FC00000"), ("maybe", new() { maybe = 0 }, "00"),
            ("slots", new() { slots = [] }, "90"), ("slots", new() { slots = [null, 200] }, "92C0D100C8"),
            ("text", new() { text = "" }, "A0"), ("text", new() { text = new('x', 31) }, "BF78"),
            ("text", new() { text = new('x', 32) }, "D92078"),
            ("text", new() { text = new('é', 128) }, "DA0100C3A9"), ("text", new() { text = new('x', 65_536) }, "DB0001000078"),
            ("map", new() { map = [] }, "80"), ("map", new() { map = new() { [4] = 200 } }, "8104D100C8"),
        ];
        foreach ((var key, var sample, var bytes) in cases)
        {
            var body = Convert.ToHexString(Codec.Pack(sample));
            // The key as it stands in the body: A0 plus its length, then its letters, so "a" gives
            // A161. This holds for ASCII keys of at most 31 letters.
            var marker = Convert.ToHexString([(byte)(0xa0 + key.Length), .. key.Select(letter => (byte)letter)]);
            // Only the start of the value is compared, as other fields follow it. For long strings
            // the expected bytes therefore end after the length and the first character.
            Assert.StartsWith(bytes, body[(body.IndexOf(marker, StringComparison.Ordinal) + marker.Length)..]);
        }
    }

    [Fact]
    public void ReadsKeysInAnyOrderAndSkipsStrangers()
    {
        // The unknown key holds an a and an a2 of its own. Skipping must pass over the whole
        // nested value, or the 9 would end up in a2.
        var sample = Codec.Unpack(FromJson(
            """
            {"text":"é","stranger":{"a":[1,{"b":"c"}],"a2":9},"rows":[{"number":200},null],
            "ratio":0.5,"a2":300,"a":null,"count":70000,"map":{}}
            """))!;
        // A nil for a plain int reads as 0 and is not refused.
        Assert.Equal(("é", 0.5f, 300, 0, 70_000u), (sample.text, sample.ratio, sample.a2, sample.a, sample.count));
        Assert.Equal(200, sample.rows![0].number);
        Assert.Null(sample.rows[1]);
        Assert.Empty(sample.map!);
        Assert.Null(sample.slots);
    }

    [Fact]
    public void ReadsARecordWithoutKeys()
    {
        // Values go to the fields in key order: a, a_b, a2, count and so on. A short array leaves
        // the remaining fields at their defaults.
        var few = Codec.Unpack(FromJson("[1,2,3]"))!;
        Assert.Equal((1, 2, 3, 0u), (few.a, few.a_b, few.a2, few.count));
        // The eleven fields take the first eleven values; the two after "text" are skipped. The
        // row [7] is itself a record without keys, so its a is 7.
        var many = Codec.Unpack(FromJson("""[1,2,3,4,null,5,6,0.5,[[7]],[8,null],"text","more",{"than":"there is"}]"""))!;
        Assert.Equal((7, 8, "text"), (many.rows![0].a, many.slots![0], many.text));
        Assert.Null(Codec.Unpack([0xc0]));
    }

    /// <summary>
    /// Nothing is converted or cut to fit: 3000000000 exceeds int, 5000000000 exceeds uint, and the
    /// text "5" is no number. The last case has a number where the record itself should be.
    /// </summary>
    [Theory]
    [InlineData("""{"a":"5"}""")]
    [InlineData("""{"a":true}""")]
    [InlineData("""{"a":1.5}""")]
    [InlineData("""{"a":3000000000}""")]
    [InlineData("""{"count":5000000000}""")]
    [InlineData("""{"count":-1}""")]
    [InlineData("""{"text":5}""")]
    [InlineData("""{"ratio":"1"}""")]
    [InlineData("""{"rows":5}""")]
    [InlineData("""{"rows":[5]}""")]
    [InlineData("""{"slots":{}}""")]
    [InlineData("""{"map":{"1":2}}""")]
    [InlineData("5")]
    public void RefusesValuesOfTheWrongKind(string json) => Assert.Throws<MsgPackException>(() => Codec.Unpack(FromJson(json)));

    /// <summary>
    /// Lengths and counts must be checked against the bytes that are left before they are used. DB,
    /// DD and DF each announce 4294967295 bytes, rows or pairs here, with next to nothing behind
    /// them.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("81")]
    [InlineData("81C001")] // a nil key
    [InlineData("810101")] // a number as key
    [InlineData("81A161")] // no value
    [InlineData("81A474657874DBFFFFFFFF78")] // a string longer than the body
    [InlineData("81A4726F7773DDFFFFFFFF90")] // more rows than the body can hold
    [InlineData("81A17ADFFFFFFFFF01")] // the same in a value to be skipped
    [InlineData("81A17AC1")] // a byte that begins no value
    public void RefusesBrokenBytes(string hex) => Assert.Throws<MsgPackException>(() => Codec.Unpack(Convert.FromHexString(hex)));

    [Fact]
    public void NestingNeverOverflowsTheStack()
    {
        // A million arrays of one element (0x91) under an unknown key. Skipping has to get through
        // them without a call per level, because a stack overflow in .NET cannot be caught and
        // would end the test run.
        byte[] stranger = [0x81, 0xa1, (byte)'z', .. Enumerable.Repeat((byte)0x91, 1_000_000), 0xc0];
        Assert.NotNull(Codec.Unpack(stranger));
        // The same depth in a known field: each row holds a record whose rows hold the next. Here
        // the depth is refused, whereas skipped values of that depth are accepted.
        byte[] record = [0x81, 0xa4, .. "rows"u8, 0x91];
        byte[] records = [.. Enumerable.Repeat(record, 1_000_000).SelectMany(bytes => bytes), 0xc0];
        Assert.Throws<MsgPackException>(() => Codec.Unpack(records));
    }

    [Fact]
    public void EveryOperationsRecordsComeBackAsTheyWent()
    {
        var samples = new SampleRecords(7);
        foreach (var operation in ApiOperations.All)
        {
            Assert.Same(operation, ApiOperations.Get(operation.Type));
            foreach (var serializer in new[] { operation.Request, operation.Reply })
            {
                if (serializer is null)
                    continue;
                var bytes = serializer.Pack(samples.Make(serializer.RecordType));
                // Records are compared by their packed bytes, which covers all nested fields
                // without needing equality on the record types.
                Assert.Equal(bytes, serializer.Pack(serializer.Unpack(bytes)));
            }
        }
    }

    [Fact]
    public void CacheBodiesKeepKeysOnlyWhereTheyShould()
    {
        var eventBody = MsgPackSerializer_InfoEventBody.GetSerializer();
        var bytes = eventBody.Pack(new Info.Event.Response.Main
        {
            event_revision = 3,
            master = new() { m_event_card_star = [new() { event_id = 4, star_level = 5, count = 6 }] },
        });
        // master is written without keys, so m_event_card_star shows only by its fourth place. Its
        // row follows key order as well: count 6, event_id 4, star_level 5.
        Assert.Equal(
            """{"event_revision":3,"master":[null,null,null,[[6,4,5]],null,null,null,null,null,null,null,null]}""",
            ToJson(bytes));
        Assert.Equal(5, eventBody.Unpack(bytes)!.master!.m_event_card_star![0].star_level);

        var lowBody = MsgPackSerializer_InfoLowBody.GetSerializer();
        bytes = lowBody.Pack(new Info.Low.Response.Main
        {
            card = new()
            {
                selftraining = new()
                {
                    coin_coefficient = new() { coefficient = "0.5" },
                    exp = new() { attr_bonus = "1.2", result_bonus = new() { great = "2" } },
                },
            },
            story = new() { last = [new() { act_id = 1, episode_id = 2, section_id = 3 }] },
        });
        // Keys can come and go within one tree: exp keeps them, its neighbour coin_coefficient
        // does not. story shrinks to an array around last, whose one row is act_id, episode_id,
        // section_id.
        Assert.Equal(
            """
            {"card":{"bloom":null,"evolution_ultimate":null,"param":null,"sales":null,
            "selftraining":{"coin_coefficient":[null,"0.5",null],
            "exp":{"attr_bonus":"1.2","basic_val":null,"carry_exp_coefficient":null,"exclusive":null,
            "result_bonus":{"great":"2","normal":null}},
            "skill_exp":null},"specialtraining":null},
            "low_revision":0,"master":null,"performance":null,"story":[[[1,2,3]]],"user":null}
            """.ReplaceLineEndings(""),
            ToJson(bytes));
        Assert.Equal("0.5", lowBody.Unpack(bytes)!.card!.selftraining!.coin_coefficient!.coefficient);
    }

    /// <summary>Damaged bodies either decode or are refused, and never make memory out of nothing.</summary>
    [Fact]
    public void DamagedBodiesDoNoHarm()
    {
        var random = new Random(11);
        // Without nulls the bodies reach into every nested record, so damage can strike any of
        // them.
        var samples = new SampleRecords(11) { Nulls = 0 };
        MsgPackSerializer[] serializers =
        [
            MsgPackSerializer<ItemSaveInfoObject>.GetSerializer(), ApiOperations.Get(enApiType.LessonStep).Reply,
            ApiOperations.Get(enApiType.InfoLow).Reply, ApiOperations.Get(enApiType.FriendSearch).Reply,
        ];
        byte[][] bodies = [.. serializers.Select(serializer => serializer.Pack(samples.Make(serializer.RecordType)))];
        // Without this first pass, the one-time allocations would count against the first damaged
        // bodies.
        for (var i = 0; i < bodies.Length; i++)
            serializers[i].Unpack(bodies[i]); // first use allocates the plans
        var refused = 0;
        for (var round = 0; round < 100_000; round++)
        {
            var pick = round % bodies.Length;
            var length = bodies[pick].Length;
            // The range makes a copy, so damage never builds up in bodies. One in four is cut
            // short, to at least one byte.
            var body = bodies[pick][..(random.Next(4) == 0 ? random.Next(1, length) : length)];
            if (random.Next(10) == 0)
                random.NextBytes(body.AsSpan(random.Next(body.Length)));
            // Zero to three bytes change. About 17 in 100 bodies (3/4 × 9/10 × 1/4) come through
            // all three steps untouched and must decode.
            for (var changes = random.Next(4); changes > 0; changes--)
                body[random.Next(body.Length)] = (byte)random.Next(256);

            // Counts all that this thread allocates, even what is collected meanwhile. Any
            // exception other than MsgPackException ends the test as failed.
            var before = GC.GetAllocatedBytesForCurrentThread();
            try
            {
                serializers[pick].Unpack(body);
            }
            catch (MsgPackException)
            {
                refused++;
            }
            // A body of 1,000 bytes may cost 116,000 at most: a fixed share plus 16 for each byte.
            Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000 + 16 * body.Length);
        }
        // Guards the test itself: too few refusals would mean the damage goes unnoticed, too many
        // that hardly anything gets decoded.
        Assert.InRange(refused, 30_000, 99_000);
    }

    [Fact]
    public void ASmallBodyCannotGrowLarge()
    {
        // The count is honest: 1,048,576 rows and as many bytes, each 0x90, an empty record
        // without keys. Checking counts against the bytes left does not catch this; the refusal
        // must come from what the rows would grow into.
        byte[] rows = [0x81, 0xa4, .. "rows"u8, 0xdd, 0x00, 0x10, 0x00, 0x00, .. Enumerable.Repeat((byte)0x90, 1 << 20)];
        Assert.Throws<MsgPackException>(() => Codec.Unpack(rows));
    }

    private static byte[] FromJson(string json) => MessagePackSerializer.ConvertFromJson(json);

    private static string ToJson(byte[] bytes) => MessagePackSerializer.ConvertToJson(bytes);
}
